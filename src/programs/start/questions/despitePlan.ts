import { translate } from '@/app/core/translate';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { isOn } from '@/programs/engine/model/values';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import type { ProgramStart } from '../model/ProgramStart';

/** Asks before starting an appliance that is scheduled for a time of cheap energy, which starts then in any case. */
export const despitePlan: StartQuestion<ProgramStart> = async (start, { macAddress, getState, popup }) => {
  if (!getSmartGridPlan(getState(), macAddress)) return start;
  const startsLater = isOn(start.selected.command.parameters.delayTime);
  const question = startsLater ? 'LAUNDRY.ASK.SECOND_PLAN' : 'LAUNDRY.ASK.ACTIVE_WASHING';
  const answer = await popup<'start'>((say) => ({
    id: NotificationIds.WASH_ID.SMART_GRID_ACTIVE_WASHING,
    notificationTypes: 'immersivePopup',
    props: {
      title: translate(`${question}.TITLE`),
      description: translate(`${question}.MESSAGE`),
      primaryButtonText: translate(startsLater ? 'GLOBALS.GENERAL.SCHEDULE' : 'WASHING_CMD&CTRL.COMMANDS.START_NOW'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: () => say('start'),
    },
  }));
  return answer === 'start' ? start : CANCEL;
};
