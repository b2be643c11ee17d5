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

  /** What was said without a connection has reached nobody. The page may have been left since. */
  defineEpic('stopRobotWhenBack', liveSlice.actions.setLive, 'sideBySide', ({ payload: isLive }, state) => {
    const steering = selectors.getSteering(state);
    if (!isLive || steering?.direction !== STOP) return [];
    sendManualcommandRVC(steering.macAddress, STOP);
    return [actions.endSteering()];
  }),
];
