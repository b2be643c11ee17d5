import { translate } from '@/app/core/translate';
import type { AppState } from '@/app/core/AppState';
import { unitOfProgram, type LaundryUnit } from '@/appliances/model/laundryUnits';
import { delayCountdown, endOf } from '@/appliances/model/phases/minutesLeft';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import { CANCEL, type Asking, type StartQuestion } from '@/appliances/start/askInTurn';
import { untilState } from '@/appliances/start/untilState';
import { getInverter } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isPlanOfUnit } from '@/appliances/state/getPlanInSight';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { isOn } from '@/programs/engine/model/values';
import { presetAhead } from '@/scheduling/delayed-start/model/presetOf';
import { getScenarioDescription } from '@/scheduling/smart-energy/model/scenarioStatus';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { ProgramStart } from '../model/ProgramStart';

const { getInverterPresets, getPresetsReading } = energySlice.selectors;

const PATIENCE_MS = 2000;

/** Reads the inverter's scenarios if no page has done so: the pages give their own requests precedence for seconds. */
async function whenScenariosAreRead({ getState, dispatch }: Asking) {
  const inverterMacAddress = getInverter(getState())?.macAddress;
  const areRead = (state: AppState) => getPresetsReading(state) === 'read';
  if (!inverterMacAddress || areRead(getState())) return;
  dispatch(energySlice.actions.retrieveInverterPresets({ inverterMacAddress }));
  await untilState(areRead, PATIENCE_MS);
}

/**
 * Whether the appliance itself counts down to a start, which it also does without a connection. A plan alone doesn't show
 * in what it reports.
 */
function isDelayed(state: AppState, macAddress: string, unitName: LaundryUnit) {
  const appliance = appliancesSlice.selectors.getAppliance(state, macAddress);
  if (!appliance) return false;
  const isStale = appliance.connectionStatus?.category === 'DISCONNECTED';
  const delay = delayCountdown(appliance.lastShadow?.parameters ?? {}, unitName);
  if (isStale && !endOf({ ...delay, isStale }, Date.now())) return false;
  return reportedPhaseOf({ ...appliance, unitName, connectionStatus: undefined }) === 'SCHEDULED';
}

/**
 * Asks before starting an appliance that is going to start by itself in any case: with cheap energy, or with the sun.
 * `saved` is for a plan or a scenario that is being saved: it replaces the former one of its kind.
 */
export const despiteOthers =
  (saved?: 'plan' | 'scenario'): StartQuestion<ProgramStart> =>
  async (start, asking) => {
    const { macAddress, getState, popup } = asking;
    const { programName, parameters } = start.selected.command;
    await whenScenariosAreRead(asking);
    const state = getState();
    const now = new Date();
    const unit = unitOfProgram(programName);
    const scenario = saved === 'scenario' ? undefined : presetAhead(getInverterPresets(state), macAddress, now);
    const plan = saved === 'plan' ? undefined : configSlice.selectors.getSmartGridPlan(state, macAddress);
    const hasPlan = (!!plan && isPlanOfUnit(state, plan, unit)) || (!!saved && isDelayed(state, macAddress, unit));
    if (!hasPlan && !scenario) return start;
    const startsLater = !!saved || isOn(parameters.delayTime);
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

export const despitePlan = despiteOthers();
