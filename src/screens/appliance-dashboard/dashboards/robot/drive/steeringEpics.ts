import { defineEpic } from '@/app/core/defineEpic';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { robotSlice } from '../state/robotSlice';
import { RobotDirection } from './model/RobotDirection';
import { sendManualcommandRVC } from './sendManualcommandRVC';

const { actions, selectors } = robotSlice;
const { STOP } = RobotDirection;

export const steeringEpics = [
  defineEpic('steerRobot', actions.steer, 'sideBySide', ({ payload }) =>
    sendManualcommandRVC(payload.macAddress, payload.direction),
  ),

  /**
   * Commands that were given while offline have been lost, so the stop is sent again after reconnecting. The page may
   * have been closed meanwhile.
   */
  defineEpic('stopRobotWhenBack', liveSlice.actions.setLive, 'sideBySide', ({ payload: isLive }, state) => {
    const steering = selectors.getSteering(state);
    if (!isLive || steering?.direction !== STOP) return [];
    sendManualcommandRVC(steering.macAddress, STOP);
    return [actions.endSteering()];
  }),
];
