/*
 * Lists what can be started on the open unit or group, as rows that lead to a program's page. The
 * unit's commands are narrowed by its outdoor unit configuration and by what a group has in
 * common, and favourites are then narrowed to the programs left. Pressing a row hands a command to
 * the page through navigation. A row for configuring the outdoor unit comes last, while some
 * program depends on it.
 */
import { useStore } from 'react-redux';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceGroupCommands } from '@/appliances/groups/state/activeGroup';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { getGroupProgramCommand } from '@/scheduling/acCommands';
import { isOfFamily } from '@/scheduling/model/programLists';
import { awaitsOutdoorUnit, isRemoteVisible } from '@/scheduling/model/programRules';
import { ProgramsNote } from '../../../../components/ProgramsNote';
import type { AcProgram } from '../model/AcProgram';
import { valueText } from '../model/acParameters';
import { programIconOf } from '../model/programIcons';
import { useOpenUnit } from '../useOpenUnit';

const { getAppliance, getCommandsOf } = appliancesSlice.selectors;

/** The list of favourites and programs, which open on their own page. */
export function ProgramList() {
  const dispatch = useAppDispatch();
  // The store is only read in `startOf`, when a row is pressed. A selector for the expected
  // parameters would draw the list again whenever they change.
  const store = useStore<AppState>();
  const macAddress = useOpenUnit();
  const commands = useAppSelector((state) => getCommandsOf(state, macAddress));
  const unitConfiguration = useFromAppliance((appliance) => appliance?.unitConfiguration, macAddress);
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  // For a group: the programs that all members have.
  const common = useAppSelector(getActiveApplianceGroupCommands);
  // Stands after the last hook, because React needs the same hooks to run in each render, whether
  // or not the commands are known.
  if (!commands) return <ProgramsNote macAddress={macAddress} />;

  // Without a group's list, `?? true` lets each remotely visible program through. With a list, a
  // program has to be in it: if the unit offers A and B and the group has only A in common, A
  // remains. An empty list leaves none.
  const visible = Object.entries(commands.startProgram ?? {}).filter(
    ([name, program]) => isRemoteVisible(program, unitConfiguration) && (common?.includes(name) ?? true),
  );
  // Groups show no favourites. For a unit, a favourite disappears along with its program, and
  // several favourites of one program all stay.
  const kept = (common ? [] : favourites).filter(({ command }) =>
    visible.some(([name]) => name === command?.programName),
  );
  // Searches all programs of the unit instead of `visible`, since those that await the
  // configuration may be the hidden ones. The result is `false` if there are none, which React
  // draws as nothing and which lets the empty state through below.
  const outdoorUnit = Object.values(commands.startProgram ?? {}).some((program) =>
    awaitsOutdoorUnit(program, unitConfiguration),
  ) && (
    <List.Item>
      <Item.Semantic
        interactionType="navigation"
        title={translate('AC.UNIT_CONFIGURATION.TITLE')}
        description={translate('AC.UNIT_CONFIGURATION.LIST_SUBTITLE')}
        onPress={() =>
          common
            ? NavigationService.navigate('OutdoorConfigurationList')
            : NavigationService.navigate('OutdoorConfiguration', { unit: macAddress })
        }
        testID="outdoor-unit"
      />
    </List.Item>
  );
  // With no program to list, the outdoor unit's row stands alone, as configuring it may make
  // programs visible. The empty state is only for units where that wouldn't help.
  if (visible.length === 0)
    return outdoorUnit || <EmptyState illustrationName="EMPTY_SEARCH" title={translate('AC.PROGRAMS.NONE')} />;

  // A group's program only travels in the route. For a unit, a copy is also stored as the selected
  // command, before navigating, so that it's in the store when the page opens.
  function open(program: AcProgram) {
    if (common) return NavigationService.navigate('AcGroupProgramDetail', { command: program });
    dispatch(selectedCommandSlice.actions.storeSelectedCommands({ ...program }));
    NavigationService.navigate(Screen.AirConditionerProgramDetail, { command: program });
  }
  // Builds the command from the unit as it's expected to be, by putting the expected parameters in
  // the place of those in its last shadow. If no command comes of it, the program's name alone
  // still opens the page.
  function startOf(programName: string): AcProgram {
    const unit = getAppliance(store.getState(), macAddress);
    const expected = unit && { ...unit, lastShadow: { parameters: expectedParameters(store.getState(), macAddress) } };
    return getGroupProgramCommand(programName, expected, commands) ?? { command: { programName } };
  }

  // Draws the visible programs on one side of the maintenance family, so the two calls below split
  // the list without overlap. An empty side draws nothing. The care section has a title in any
  // case, the other one only below favourites: a unit with two cooling programs and no favourite
  // gets a plain list without heading.
  const section = (title: string, isCare: boolean) => {
    const names = visible.filter(([, program]) => isOfFamily(program, 'maintenance') === isCare).map(([name]) => name);
    return (
      names.length > 0 && (
        <PageSection title={isCare || kept.length > 0 ? translate(title) : undefined}>
          <List.Item>
            {names.map((name) => (
              <Item.Semantic
                key={name}
                interactionType="navigation"
                title={translate(name)}
                description={translate(`${name}_DESCRIPTION`)}
                leadingIcon={{ iconMonochromeName: programIconOf(name) }}
                onPress={() => open(startOf(name))}
                testID={`program-${name}`}
              />
            ))}
          </List.Item>
        </PageSection>
      )
    );
  };

  return (
    <>
      {kept.length > 0 && (
        <PageSection title={translate('AC.PROGRAMS.FAVOURITES')}>
          <List.Item>
            {kept.map((favourite) => (
              <Item.Semantic
                key={favourite.id}
                interactionType="navigation"
                title={favourite.favouriteName ?? ''}
                description={translate(favourite.command?.programName ?? '')}
                leadingIcon={{ iconMonochromeName: 'icon.common.favorite-fill' }}
                feedback={{ label: valueText('TEMPERATURE', favourite.command?.parameters?.tempSel) }}
                onPress={() => open(favourite)}
              />
            ))}
          </List.Item>
        </PageSection>
      )}
      {section('AC.PROGRAMS.ALL', false)}
      {section('AC.PROGRAMS.CARE', true)}
      {outdoorUnit}
    </>
  );
}
