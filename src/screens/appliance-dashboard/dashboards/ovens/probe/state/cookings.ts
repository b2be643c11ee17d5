import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { ended } from '../model/cookingReport';
import { planOf } from '../model/plans';
import type { StandAloneProbeStatus } from '../model/Probe';
import { ALL_ARMED, type ProbePlan, type ProbeProgram } from '../model/ProbeProgram';
import { probeActions as actions, probeSelectors as selectors } from './accessoriesSlice';

/** The maximum number of stored reports, in addition to the favourites. */
const KEPT_REPORTS = 30;

export const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** The probes that are cooking. */
export const cookingIds = (state: AppState) =>
  Object.keys(selectors.getAllProbeStatus(state)).filter((id) => selectors.getCookingOf(state, id));

/** Whether the phone may ring for this probe, which its person can switch off. */
export const isToNotify = (state: AppState, id: string) =>
  notificationsSlice.selectors.getSettingsOf(state, id)?.warnings !== false;

/** A cooking only exists on the phone, so no request is sent. */
export const startCooking =
  (id: string, plan: ProbePlan): AppThunk =>
  (dispatch, getState) => {
    dispatch(stopCooking(id));
    const startTemp = selectors.getLastScanOf(getState(), id)?.temperature;
    const program = { ...plan, startTemp, stepsCooking: [], startTimeStamp: nowInSeconds() };
    dispatch(actions.sendNotificationPush({ id, value: [] }));
    dispatch(actions.setProbeNotifications({ id, ...ALL_ARMED }));
    dispatch(actions.setProbeLastCommands({ id, program }));
    dispatch(actions.setProbeStatus({ id, status: 'COOKING' }));
    if (!demoSlice.selectors.getIsDemoMode(getState()))
      dispatch(actions.setFiveDegrees({ id, isDue: false, wasShown: false }));
  };

/** Lets a running cooking wait for a goal that it hasn't reached yet, or no longer, with all alerts enabled again. */
export function awaitGoal(id: string, cooking: ProbeProgram, goal: number, firstTargetAlert: boolean): Action[] {
  const { startTemp, startTimeStamp } = cooking;
  const stepsCooking = cooking.stepsCooking.map(({ time, temp }) => ({ time, temp }));
  const program = { ...planOf(cooking, goal), startTemp, startTimeStamp, stepsCooking };
  return [
    actions.editProbeCommand({ id, program }),
    actions.sendNotificationPush({ id, value: [] }),
    actions.setProbeNotifications({ id, ...ALL_ARMED, firstTargetAlert }),
    actions.setFiveDegrees({ id, isDue: false, wasShown: false }),
  ];
}

/** A first target that was already reached isn't told again. */
export const changeTarget =
  (id: string, goal: number): AppThunk =>
  (dispatch, getState) => {
    const cooking = selectors.getCookingOf(getState(), id);
    if (!cooking) return;
    const { firstTargetAlert } = selectors.getProbeNotificationsOf(getState(), id) ?? ALL_ARMED;
    for (const action of awaitGoal(id, cooking, goal, firstTargetAlert)) dispatch(action);
  };

/**
 * Moves the running cooking to the reports. For a probe that was lost, it has ended with the last signal: if the app was
 * closed meanwhile, that may be hours ago.
 */
export function endOfCooking(state: AppState, id: string, status: StandAloneProbeStatus): Action[] {
  const cooking = selectors.getCookingOf(state, id);
  if (!cooking) return [];
  const { temperature, lastTimeScanned } = selectors.getLastScanOf(state, id) ?? {};
  const lastHeard = lastTimeScanned ?? cooking.stepsCooking.at(-1)?.time ?? cooking.startTimeStamp;
  const report = ended(cooking, status === 'DISCONNECTED' ? lastHeard : nowInSeconds(), temperature);
  const reports = [report, ...selectors.getReportsOf(state, id)].filter(
    ({ isFavorite }, place) => isFavorite || place < KEPT_REPORTS,
  );
  const wasShown = !!selectors.getFiveDegreesOf(state, id)?.wasShown;
  return [
    actions.storeReports({ id, reports }),
    actions.setFiveDegrees({ id, isDue: false, wasShown }),
    actions.setProbeStatus({ id, status }),
  ];
}

/** Ends a cooking of which there is nothing more to tell. */
export const fileCooking = (state: AppState, id: string, status: StandAloneProbeStatus): Action[] => [
  notificationsSlice.actions.dropWaitingNotices(id),
  ...endOfCooking(state, id, status),
];

export const stopCooking =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    for (const action of fileCooking(getState(), id, 'NO_ACTIVITY')) dispatch(action);
  };

export const toggleFavourite =
  (id: string, startTimeStamp: number): AppThunk =>
  (dispatch, getState) => {
    const reports = selectors
      .getReportsOf(getState(), id)
      .map((report) =>
        report.startTimeStamp === startTimeStamp ? { ...report, isFavorite: !report.isFavorite } : report,
      );
    dispatch(actions.storeReports({ id, reports }));
  };
