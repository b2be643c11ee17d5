/*
 * Drives several air conditioners with one command and shows the phase of each. The route gives
 * only an id; the group, its common programs and its members are looked up in the store, so the
 * page follows changes made elsewhere. A chosen program is remembered by name and resolved again
 * on each render, then sent to the members through useGroupCommand. When the group disappears from
 * the store, the page leaves by itself.
 */
import { useEffect, useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from '@/app/frame/navigation/goHome';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { commandProblemContent } from '@/appliances/model/commandProblems';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { Note } from '../components/Note';
import { ProgramList } from '../components/ProgramList';
import { RemoveGroup } from '../components/RemoveGroup';
import { useAirConditioners } from '../components/useAirConditioners';
import { useGroupCommand } from '../components/useGroupCommand';
import { startablePrograms } from '../model/programFacts';

const { selectors } = appliancesSlice;

/**
 * Selects its own name and phase by MAC address, so a change of one unit's state needs to update
 * just that unit's row.
 */
function MemberRow({ macAddress }: { macAddress: string }) {
  const name = useAppSelector((state) => getApplianceLabel(selectors.getAppliance(state, macAddress)));
  const phase = useAppSelector((state) => selectors.getStatusOf(state, macAddress));
  // A phase without a title is shown as ready.
  const title = getAppliancePhase(phase, undefined, 'AC').title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE';
  return <Item.Inline title={name} feedback={translate(title)} />;
}

/** Air conditioners that are driven as one. */
export function GroupScreen() {
  const { id } = useKuvRoute<'GroupPage'>().params;
  const group = useAppSelector((state) => selectors.getAppliancesGroup(state).find((known) => known.id === id));
  // The names of the programs that the group has in common; undefined as long as none are stored
  // for this id.
  const common = useAppSelector((state) => selectors.getAllApplianceGroupCommands(state)[id]);
  // Takes the units from the list of air conditioners, so an address in the group without a
  // matching unit gets no row and no command. Without a group the list is empty.
  const members = useAirConditioners().filter(({ macAddress }) => group?.appliances.includes(macAddress));
  const { programs, send, isSending, problem } = useGroupCommand(group?.id, members);
  const [selected, setSelected] = useState<string>();

  const isGone = !group;
  // Leaving is a side effect and therefore can't happen during rendering. It depends on the flag
  // alone, so other updates of the group don't navigate.
  useEffect(() => {
    if (!isGone) return;
    // Returns to the hub if it's already open; otherwise, for example when the group was reached
    // another way, home is the way out.
    if (NavigationService.isOpen(Screen.AirConditionerHub)) NavigationService.navigate(Screen.AirConditionerHub);
    else goHome();
  }, [isGone]);

  // Renders nothing until the effect above has left the page.
  if (!group) return null;
  // Without a common list all startable programs are offered. With one, only its names stay: of A,
  // B and C, the common names A and C leave A and C.
  const offered = startablePrograms(programs).filter(([name]) => !common || common.includes(name));
  // If the selected program drops out of the offer, this becomes undefined and the start button is
  // disabled, so a program that is no longer offered can't be sent.
  const program = offered.find(([name]) => name === selected)?.[1];
  return (
    <PageFrame
      title={group.name}
      action={{
        iconMonochromeName: 'icon.common.edit',
        accessibilityLabel: translate('APPLIANCE_DASHBOARD.EDIT_GROUP'),
        onPress: () => NavigationService.navigate(Screen.AirConditionerGroupCreation, { id, isGroupDetail: true }),
      }}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.START_ALL'),
          variant: 'primaryBrand',
          isDisabled: !program,
          isLoading: isSending,
          onPress: () => send('startProgram', program),
          testID: 'start-group',
        },
        buttonGhost: {
          label: translate('APPLIANCE_DASHBOARD.STOP_ALL'),
          isDisabled: isSending,
          // Needs no program, so stopping is possible without a selection.
          onPress: () => send('stopProgram'),
          testID: 'stop-group',
        },
      }}
    >
      {problem && <Note isProblem {...commandProblemContent[problem]} />}
      <PageSection title={translate('APPLIANCE_DASHBOARD.MEMBERS')}>
        <List.Item>
          {members.map(({ macAddress }) => (
            <MemberRow key={macAddress} macAddress={macAddress} />
          ))}
        </List.Item>
      </PageSection>
      <PageSection title={translate('APPLIANCE_DASHBOARD.PROGRAMS')}>
        <ProgramList applianceType="AC" programs={offered} selected={selected} onSelect={setSelected} />
      </PageSection>
      <RemoveGroup group={group} />
    </PageFrame>
  );
}
