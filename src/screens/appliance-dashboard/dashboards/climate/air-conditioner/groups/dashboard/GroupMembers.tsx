/*
 * Shows one row with the number and names of the active group's members, and pressing it opens a
 * bottom sheet that lists each member with its state. Addresses, names and states are three
 * parallel lists that are joined by index, so they depend on a common member order. The sheet's
 * second button leads on to the page where the group is edited.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { Group, GroupOff } from '@/generated/icons/airConditioner';
import type { MemberState } from '../model/groupState';
import { getMembers, getMemberStates } from '../state/groupFacts';
import { useUnitTitle } from '../useAirConditioners';

/**
 * Translation keys, not finished texts: they are translated when a row is rendered. The Record
 * type makes the compiler ask for an entry here when MemberState gains a value.
 */
const descriptions: Record<MemberState, string> = {
  IN_GROUP: 'AC.GROUP_DASHBOARD.WORKING_IN_GROUP',
  ALONE: 'AC.GROUP_DASHBOARD.WORKING_ALONE',
  OFF: 'AC.GROUP_DASHBOARD.SWITCHED_OFF',
  ERROR: 'AC.DASHBOARD.ERROR',
  OFFLINE: 'AC.DASHBOARD.NOT_CONNECTED',
};

/** The group's members, and a drawer that shows which of them are running. */
export function GroupMembers() {
  // Local to this component, so the drawer is closed again whenever the component is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  const groupId = useAppSelector((state) => getActiveApplianceGroup(state)?.id);
  const outsideDemo = useOutsideDemo();
  // The mapping builds a new array on each run. The shallow comparison looks at the addresses
  // themselves, so other changes in the store don't cause a render.
  const addresses = useAppSelector((state) => getMembers(state).map(({ macAddress }) => macAddress), shallowEqual);
  const names = addresses.map(useUnitTitle());
  // The entry at position 1 is shown with the name and address at position 1. A change to the
  // order in getMemberStates must therefore be made in getMembers too.
  const states = useAppSelector(getMemberStates, shallowEqual);
  // The drawer is closed before the navigation, so that it isn't still open on the way back.
  // Without an active group, closing it is all that happens.
  function edit() {
    setIsOpen(false);
    if (!groupId) return;
    const params = { isGroupDetail: true, groupDetail: { id: groupId } };
    outsideDemo(() => NavigationService.navigate(Screen.AirConditionerGroupCreation, params));
  }
  const count = translate('AC.GROUP_DASHBOARD.CONDITIONERS_QUANTITY', { count: names.length });
  return (
    <>
      <Item.Semantic
        interactionType="navigation"
        title={count}
        description={names.join(', ')}
        leadingIcon={{ iconMonochromeName: Group }}
        onPress={() => setIsOpen(true)}
        testID="members"
      />
      <BottomSheet.Standard
        isVisible={isOpen}
        title={translate('AC.GROUP_DASHBOARD.APPLIANCES_DRAWER_TITLE')}
        description={translate('AC.GROUP_DASHBOARD.APPLIANCES_DRAWER_DESCRIPTION')}
        onClose={() => setIsOpen(false)}
        secondaryButton={{ label: translate('APPLIANCE_DASHBOARD.EDIT_GROUP'), onPress: edit, testID: 'edit-group' }}
      >
        <Typography variant="body_md_bold">{count}</Typography>
        <List.Item>
          {states.map((state, place) => (
            <Item.Info
              key={addresses[place]}
              title={names[place]}
              description={translate(descriptions[state])}
              leadingIcon={{ iconMonochromeName: state === 'IN_GROUP' ? Group : GroupOff }}
            />
          ))}
        </List.Item>
      </BottomSheet.Standard>
    </>
  );
}
