import { mergeMap, timer } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { MqttService } from '@/appliances/live/MqttService';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { robotSlice } from '../state/robotSlice';
import { RobotDirection } from './model/RobotDirection';
import { sendManualcommandRVC } from './sendManualcommandRVC';

const { actions, selectors } = robotSlice;
const { isLive } = liveSlice.selectors;
const { STOP } = RobotDirection;

/** Longer than the check of the connection takes. */
const CHECKED_MS = 2000;

export const steeringEpics = [
  /**
   * The robot doesn't confirm a stop, and a connection may have broken unnoticed. So it's checked after each stop, and
   * the steering only ends if it was still there.
   */
  defineEpic('steerRobot', actions.steer, 'latest', ({ payload: { macAddress, direction } }, state, getState) => {
    sendManualcommandRVC(macAddress, direction);
    if (direction !== STOP || !isLive(state)) return [];
    MqttService.getInstance().checkConnection();
    return timer(CHECKED_MS).pipe(mergeMap(() => (isLive(getState()) ? [actions.endSteering()] : [])));
  }),

  /** Sends a lost stop again after reconnecting. The page may have been closed meanwhile. */
  defineEpic('stopRobotWhenBack', liveSlice.actions.setLive, 'sideBySide', (_, state) => {
    const steering = selectors.getSteering(state);
    return steering?.direction === STOP ? [actions.steer(steering)] : [];
  }),

  /** Another command takes over, and a late stop would cancel it. */
  defineEpic('endSteering', appliancesSlice.actions.sendApplianceCommand, 'sideBySide', ({ payload }, state) =>
    selectors.getSteering(state)?.macAddress === payload.applianceMacAddress ? [actions.endSteering()] : [],
  ),
];
