import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { keepSame } from '@/appliances/model/keepSame';
import { emptyTanksOf, hasFlag, LaundryFlag, unitValue } from '@/appliances/model/laundryStatus';
import { unitInSight, unitOfProgram } from '@/appliances/model/laundryUnits';
import { parameterOf } from '@/appliances/model/parameterOf';
import { unitThatCounts } from '@/appliances/model/phases/getApplianceStatus';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isInTankPass } from '@/appliances/model/tankPass';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getPlanInSight, programOfPlan } from '@/appliances/state/getPlanInSight';
import { programsSlice } from '@/programs/state/programsSlice';
import { isUpdating } from '@/screens/enrollment/state/campaigns';
import { configSlice } from '@/services/configuration/state/configSlice';
import { isInCycle } from '../model/headerRules';
import { isApplianceConnected } from '../model/isRcOn';
import { laundryTypeOf } from '../model/laundryKinds';
import { commandOfCycle, createCardFromShadows, isOccupied } from '../model/runningCycle';
import { washingSlice } from './washingSlice';

const { getAppliance, getCommandsOf, getLastRunCommandOf, getProgramRequestOf } = appliancesSlice.selectors;
const { getFailedCommandOf, getStatusOf, getTimeoutErrorOf } = appliancesSlice.selectors;

const cycleOf = lruMemoize(
  (appliance?: Appliance, phase?: Phase, commands?: ApplianceCommands, sent?: CommandPayload) => {
    if (!appliance || !isOccupied(phase)) return undefined;
    const { lastActivity, lastShadow } = appliance;
    const unit = unitInSight(appliance);
    // Until the appliance has answered, only the command itself tells what starts, or is scheduled.
    const isGuess = !isInCycle(phase) && parameterOf(lastShadow?.parameters, `${unit}machMode`)?.isGuess;
    const known = isGuess ? 'STARTING_PROGRAM' : phase;
    const activity = known === 'STARTING_PROGRAM' ? sent && { ...sent, activityStarted: sent.timestamp } : lastActivity;
    const sources = { activity, phase: known, programs: commands?.startProgram, status: lastShadow?.parameters };
    return createCardFromShadows({ ...sources, unit });
  },
  { resultEqualityCheck: (known, made) => keepSame(known, made) === known },
);

/** The running or scheduled program. The selector returns the same object until a value changes. */
export const getRunningCycle = (state: AppState, macAddress: string) =>
  cycleOf(
    getAppliance(state, macAddress),
    getStatusOf(state, macAddress),
    getCommandsOf(state, macAddress),
    getLastRunCommandOf(state, macAddress, unitInSight(getAppliance(state, macAddress))),
  );

/** The command of the running or scheduled program. */
export const getRunningCommand = createSelector(
  [getRunningCycle, (state, macAddress) => programsSlice.selectors.getLastCommandsSent(state)[macAddress]],
  (cycle, sent) => cycle && commandOfCycle(cycle, sent),
);

/** Whether the programs are on their way for the first time. Until then a running one has no settings and no duration. */
export const getLacksPrograms = (state: AppState, macAddress: string) =>
  !getCommandsOf(state, macAddress)?.startProgram && getProgramRequestOf(state, macAddress) === 'loading';

/**
 * A laundry centre that is opened while a unit only waits for cheap energy shows that one, as its card at home tells of it.
 * A delayed start of the other unit goes first, there and here.
 */
function unitToShow(appliance: Appliance | undefined, phase: Phase | undefined, planned: string | undefined) {
  const unit = unitInSight(appliance);
  if (!unit || !planned || phase !== 'SCHEDULED' || !appliance || appliance.unitName) return unit;
  const { phase: reported } = unitThatCounts(appliance.lastShadow?.parameters ?? {}, appliance);
  return reported === 'READY' ? unitOfProgram(planned) : unit;
}

export const getProviderName = (state: AppState) => configSlice.selectors.getSmartSolar(state)?.providers?.[0]?.name;

/**
 * The data for the dashboard's rules, as a flat record. The remaining minutes are left out, as they would cause
 * constant re-renders.
 */
export function getDashboardFacts(state: AppState, macAddress: string) {
  const appliance = getAppliance(state, macAddress);
  const reported = getStatusOf(state, macAddress);
  const tanksToReplace = isInTankPass(appliance) ? emptyTanksOf(appliance).length : 0;
  const plan = getPlanInSight(state, macAddress);
  const phase: Phase | undefined = reported === 'READY' && tanksToReplace > 0 ? 'EMPTY_TANK' : reported;
  return {
    macAddress,
    applianceType: laundryTypeOf(appliance),
    unit: unitToShow(appliance, reported, programOfPlan(plan)),
    series: appliance?.series,
    phase,
    machMode: unitValue(appliance, 'machMode'),
    prPhase: unitValue(appliance, 'prPhase'),
    commandId: getRunningCycle(state, macAddress)?.programName,
    isOffline: !isApplianceConnected(appliance?.connectionStatus),
    remoteControlDisabled: unitValue(appliance, 'remoteCtrValid') !== '1' && !demoSlice.selectors.getIsDemoMode(state),
    smartGridActivated: !!plan,
    providerName: getProviderName(state),
    isUpdating: isUpdating(state, macAddress),
    tanksToReplace,
    hasFreshAir: hasFlag(appliance, LaundryFlag.FRESH_AIR),
    isWaterTankFull: hasFlag(appliance, LaundryFlag.WATER_TANK_FULL),
    isWaterBoxFullAsError: washingSlice.selectors.getIsWaterBoxFullAsError(state, macAddress),
    isCheckUpRequired: !!maintenanceSlice.selectors.getMaintenanceOf(state, macAddress)?.checkupRequired,
    isCheckUpTold: washingSlice.selectors.getIsCheckUpTold(state, macAddress),
    timeoutError: getTimeoutErrorOf(state, macAddress),
    failedCommand: getFailedCommandOf(state, macAddress)?.commandName,
  };
}

export type DashboardFacts = ReturnType<typeof getDashboardFacts>;
