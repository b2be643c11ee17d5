/*
 * Shows the home's air conditioners and, below them, the groups made from them, and leads to a
 * unit, a group or the editor for a new group. The groups are requested anew on mount, while the
 * store's present ones are shown. Both sections use the same grid and the same handler for taps,
 * which tells groups and units apart. A note about a removed group is driven by the store and
 * taken away by a timer here.
 */
import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { HomeApplianceListContainer } from '@/screens/home/cards/AppliancesGrid';
import { isGroupEntry, type GridEntry } from '@/screens/home/cards/model/groupAirConditioner';
import { useAirConditioners } from '../components/useAirConditioners';

const { actions, selectors } = appliancesSlice;

/**
 * How long the note about a removed group stays, in milliseconds.
 */
const TOAST_MS = 4000;

/** The home's air conditioners, and the groups in which they are driven as one. */
export function GroupsScreen() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getAppliancesGroup);
  const toast = useAppSelector(selectors.getShowGroupToast);
  const units = useAirConditioners();

  // The void matters: an effect may return only a cleanup function or undefined, not what dispatch
  // returns.
  useEffect(() => void dispatch(actions.retrieveAppliancesGroup()), [dispatch]);
  // Depends on the toast object, so a new one restarts the time: shown at 0 s and again at 3 s, it
  // goes at 7 s instead of 4 s. The cleanup also stops the timer when the page is left.
  useEffect(() => {
    if (!toast.visible) return undefined;
    const timer = setTimeout(() => dispatch(actions.showGroupToast({ visible: false })), TOAST_MS);
    return () => clearTimeout(timer);
  }, [dispatch, toast]);

  // A group needs at least two units. With fewer there is no button for a new group, and the empty
  // state explains this instead.
  const canGroup = units.length > 1;
  // Passes no id, which makes the editor start a new group.
  const create = () => NavigationService.navigate(Screen.AirConditionerGroupCreation);
  // For a group, the entry's macAddress field holds the group's id, which the route expects as a
  // string. For a unit it's the real address, and its dashboard opens.
  const open = (entry: GridEntry) =>
    isGroupEntry(entry)
      ? NavigationService.navigate(Screen.GroupPage, { id: String(entry.macAddress) })
      : NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress: entry.macAddress });
  // False while nothing is to be shown, which React renders as nothing.
  const removed = toast.visible && (
    <Item.Alert
      title={translate('APPLIANCE_DASHBOARD.GROUP_REMOVED')}
      leadingIcon={{ iconMonochromeName: 'icon.cross.check', variant: 'success' }}
    />
  );
  return (
    <PageFrame
      title={translate('AC.DASHBOARD.HOME_GROUP_TITLE')}
      buttons={
        canGroup
          ? {
              buttonPrimary: {
                label: translate('APPLIANCE_DASHBOARD.NEW_GROUP'),
                variant: 'primaryBrand',
                onPress: create,
                testID: 'new-group',
              },
            }
          : undefined
      }
    >
      {removed}
      <PageSection title={translate('AC.GROUP_DASHBOARD.CONDITIONERS_QUANTITY', { count: units.length })}>
        <HomeApplianceListContainer appliances={units} groups={groups} onItemPress={open} />
      </PageSection>
      <PageSection title={translate('AC.GROUP_DASHBOARD.GROUPS_QUANTITY', { count: groups.length })}>
        {groups.length > 0 ? (
          <HomeApplianceListContainer appliances={units} groups={groups} onItemPress={open} isGroupedView />
        ) : (
          <EmptyState
            variant="section"
            illustrationName="NO_APPLIANCES"
            title={translate('APPLIANCE_DASHBOARD.NO_GROUPS_TITLE')}
            description={translate(
              canGroup ? 'APPLIANCE_DASHBOARD.NO_GROUPS_DESCRIPTION' : 'APPLIANCE_DASHBOARD.ONE_UNIT_DESCRIPTION',
            )}
          />
        )}
      </PageSection>
    </PageFrame>
  );
}
