/*
 * Reports the deletion to analytics, picks the group to show next, makes it the active appliance
 * and then navigates. Nothing is deleted here, so the caller has to have done that before.
 */
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { leaveFor } from '@/screens/content/tutorials/leaveFor';
import { openGroup } from '../openGroup';

const { actions, selectors } = appliancesSlice;

/** After a group was deleted: opens the remaining groups, or the list of units if there are none. */
export const leaveDeletedGroup =
  ({ id, name: groupName }: ApplianceGroupRecord): AppThunk =>
  (dispatch, getState) => {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.DELETE_GROUP, applianceType: 'AC' });
    // The deleted group is left out by its id, so the choice is right even if the store still
    // lists it.
    const others = selectors.getAppliancesGroup(getState()).filter((group) => group.id !== id);
    // With groups a, b and c, deleting b while c is active stays on c. If b itself was active, the
    // lookup finds nothing and a is next.
    const next = others.find((group) => group.id === selectors.getActiveApplianceId(getState())) ?? others[0];
    dispatch(actions.setActiveApplianceId(next?.id ?? null));
    // Both branches pass on the name of the deleted group, not that of `next`.
    if (next) openGroup(next.id, Screen.GroupPage, { groupName });
    else leaveFor(Screen.AirConditionerHub, { groupName, tabView: 0 });
  };
