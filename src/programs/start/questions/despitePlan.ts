import { translate } from '@/app/core/translate';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';

/** Asks before starting an appliance now that is scheduled for a time of cheap energy. */
export async function despitePlan<Start>(start: Start, { macAddress, getState, popup }: Asking) {
  if (!getSmartGridPlan(getState(), macAddress)) return start;
  const answer = await popup<'start'>((say) => ({
    id: NotificationIds.WASH_ID.SMART_GRID_ACTIVE_WASHING,
    notificationTypes: 'immersivePopup',
    props: {
      title: translate('LAUNDRY.ASK.ACTIVE_WASHING.TITLE'),
      description: translate('LAUNDRY.ASK.ACTIVE_WASHING.MESSAGE'),
      primaryButtonText: translate('WASHING_CMD&CTRL.COMMANDS.START_NOW'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: () => say('start'),
    },
  }));
  return answer === 'start' ? start : CANCEL;
}
