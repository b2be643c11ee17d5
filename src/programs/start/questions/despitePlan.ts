import { translate } from '@/app/core/translate';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { isOn } from '@/programs/engine/model/values';
import { presetAhead } from '@/scheduling/delayed-start/model/presetOf';
import { getScenarioDescription } from '@/screens/appliance-dashboard/dashboards/energy/model/scenarioStatus';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import type { ProgramStart } from '../model/ProgramStart';

/** Asks before starting an appliance that is going to start by itself in any case: with cheap energy, or with the sun. */
export const despitePlan: StartQuestion<ProgramStart> = async (start, { macAddress, getState, popup }) => {
  const now = new Date();
  const scenario = presetAhead(energySlice.selectors.getInverterPresets(getState()), macAddress, now);
  const hasPlan = !!getSmartGridPlan(getState(), macAddress);
  if (!hasPlan && !scenario) return start;
  const startsLater = isOn(start.selected.command.parameters.delayTime);
  const question = hasPlan ? (startsLater ? 'SECOND_PLAN' : 'ACTIVE_WASHING') : 'SOLAR_START';
  const when = scenario && getScenarioDescription(scenario, now);
  const answer = await popup<'start'>((say) => ({
    id: NotificationIds.WASH_ID.SMART_GRID_ACTIVE_WASHING,
    notificationTypes: 'immersivePopup',
    props: {
      title: translate(`LAUNDRY.ASK.${question}.TITLE`),
      description: translate(`LAUNDRY.ASK.${question}.MESSAGE`, { when }),
      primaryButtonText: translate(startsLater ? 'GLOBALS.GENERAL.SCHEDULE' : 'WASHING_CMD&CTRL.COMMANDS.START_NOW'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: () => say('start'),
    },
  }));
  return answer === 'start' ? start : CANCEL;
};
