/*
 * Shows the program that is assigned to the star and lets the person put another one there, edit
 * it or open its details. The star's state and the way to change it come from `useStarCycle`; the
 * program list is built from the store and searched for the entry that matches the star. That
 * entry, with the star's own values put in, is what the card shows and what the drawer starts
 * from. A suggestion in the route's parameters opens the drawer directly at the settings of the
 * suggested program.
 */
import { useMemo, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { useOutOfReachReason } from '@/screens/appliance-dashboard/components/useOutOfReachReason';
import { describeProgram } from '@/screens/appliance-dashboard/dashboards/laundry/programs/describeProgram';
import { FavoriteCard } from '@/screens/appliance-dashboard/dashboards/laundry/programs/FavoriteCard';
import { useAppliancePrograms } from '../../list/hooks/useAppliancePrograms';
import { useProgramsStatus } from '../../list/hooks/useProgramsStatus';
import { useReloadProgramList } from '../../list/hooks/useReloadProgramList';
import { buildProgramList, filterProgramsByUnit } from '../../list/model/buildProgramList';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { getListSources } from '../../state/listSources';
import { StarCycleDrawer } from './components/StarCycleDrawer';
import { starEntryOf, starParameterNames, starParameters, toStarCycle } from './model/starSlots';
import { useStarCycle } from './useStarCycle';

/** Ignores values for which the program has no parameter. */
function withValues(entry: ProgramListEntry | undefined, values: Record<string, string> = {}) {
  // The program's own parameters decide which names are kept, and its value stays where none is
  // given. With { a: '1', b: '2' } and the values { b: '5', c: '9' } the result is { a: '1', b:
  // '5' }.
  if (!entry) return undefined;
  const own = Object.entries(withoutUnit(entry.command.parameters)).map(([name, value]) => [
    name,
    values[name] ?? value,
  ]);
  // A copy, because the entry belongs to the memoised program list and must keep its own values.
  return { ...entry, command: { ...entry.command, parameters: Object.fromEntries(own) } };
}

/** The program behind the star on the appliance's panel, and the way to put another one there. */
export function JollyCycleListScreen() {
  const { suggested } = useKuvRoute<'JollyCycleList'>().params ?? {};
  const appliance = useApplianceRecord();
  const sources = useAppSelector(getListSources);
  const outOfReach = useOutOfReachReason();
  const { star, options, selection, choose, changed, forgetChanges, isWaiting, hasFailed } = useStarCycle();
  const page = useProgramsStatus();
  const [drawer, setDrawer] = useState<'program_list' | 'program_edit'>();
  useReloadProgramList(useAppliancePrograms().setProgramFiltersAndList);
  // The suggestion that was dealt with last. It starts out undefined, so one that is there at the
  // first render counts as new.
  const [offered, setOffered] = useState<typeof suggested>();
  // Waits until the page has no status to show, then opens the drawer once for each new
  // suggestion. Remembering it before the next render is what keeps this from looping, and what
  // lets the drawer stay closed after the person has closed it. The comparison is by identity, so
  // an equal suggestion in a new object opens the drawer again.
  if (suggested !== offered && !page.status) {
    setOffered(suggested);
    if (suggested) setDrawer('program_edit');
  }

  const { commands } = sources;
  // Programs that aren't visible remotely are left out, so they can be neither shown as the star's
  // nor chosen for it.
  const programs = useMemo(
    () =>
      filterProgramsByUnit(buildProgramList(sources, WashingTypes.WASH), 'WM').filter(
        ({ isRemoteVisible }) => isRemoteVisible,
      ),
    [sources],
  );
  // Undefined if no entry matches the star. The page then shows the empty state, and the button
  // offers to choose a program instead of changing it.
  const current = withValues(starEntryOf(programs, star, options, selection), starParameters(star, options));
  // Favourites are passed over, since one may share its program's key while holding settings of
  // its own. If the program isn't in the list, the drawer gets no selection and falls back to the
  // list with nothing chosen.
  const proposed = programs.find(({ key, isFavorite }) => key === suggested?.programName && !isFavorite);

  const openDetails = ({ favoriteId: id, favouriteName, title, command }: ProgramListEntry) => {
    // Noted changes are dropped before leaving for the details, just as they are before another
    // program is chosen in the drawer.
    forgetChanges();
    NavigationService.navigate(Screen.ProgramCycleDetails, {
      readOnly: false,
      toastMessageStar: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.TOAST_MESSAGE_STAR_READ_ONLY',
      selectedCommandValues: { id, favouriteName: favouriteName ?? title, command },
    });
  };

  // Passed to the page only when it has no status. While the appliance is out of reach, the
  // primary button is disabled and gives the reason.
  const buttons = {
    buttonPrimary: {
      label: translate(current ? 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.CHANGE_JOLLY' : 'STAR_CYCLE.CHOOSE'),
      isLoading: isWaiting,
      isDisabled: !!outOfReach,
      disabledReason: outOfReach,
      // Starts at the list with the star's present program selected; only a suggestion skips the
      // list.
      onPress: () => setDrawer('program_list'),
      testID: 'change-star-cycle',
    },
    buttonSecondary: {
      label: translate('STAR_CYCLE.HELP_ME'),
      onPress: () => NavigationService.navigate('GuidedStarCycle'),
    },
  };

  return (
    <PageFrame
      {...page}
      title={translate('LAUNDRY_MENU.STAR_CYCLE')}
      subtitle={translate('STAR_CYCLE.DESCRIPTION')}
      buttons={page.status ? undefined : buttons}
    >
      {hasFailed && <InfoBoxStandalone type="error" description={translate('DS.SETTING.FAILED')} />}
      {changed && current && !outOfReach && !isWaiting && (
        <InfoBoxStandalone
          title={translate('STAR_CYCLE.CHANGED_TITLE')}
          description={translate('STAR_CYCLE.CHANGED_DESCRIPTION')}
          button={{
            label: translate('STAR_CYCLE.KEEP_CHANGES'),
            // Hands over the changed values as the star's new ones, under the key of the program
            // that is already there.
            onPress: () => choose(changed, { programName: current.key }),
          }}
        />
      )}
      {current && appliance ? (
        <Box gap={16}>
          <PagePicture name="star-cycle" />
          <FavoriteCard
            {...describeProgram(current, appliance, commands?.startProgram)}
            reversed
            onDetailPress={() => openDetails(current)}
            testID="star-cycle"
          />
        </Box>
      ) : (
        <EmptyState
          illustrationName="FAVOURITE"
          title={translate('STAR_CYCLE.NONE_TITLE')}
          description={translate('STAR_CYCLE.NONE_DESCRIPTION')}
        />
      )}
      {appliance && commands && (
        <StarCycleDrawer
          isVisible={!!drawer}
          machine={{ appliance, commands }}
          programs={programs}
          current={drawer === 'program_edit' ? withValues(proposed, suggested?.parameters) : current}
          opensEditing={drawer === 'program_edit'}
          names={starParameterNames(options)}
          onConfirm={({ favoriteId: id, key: programName, favouriteName }, { command }) => {
            // The command comes from the draft, which has the edited settings; the list entry only
            // supplies the id and the names.
            forgetChanges();
            choose(toStarCycle(command, options), { id, programName, favouriteName });
          }}
          onClose={() => setDrawer(undefined)}
        />
      )}
    </PageFrame>
  );
}
