/*
 * Builds the RVC settings from the two questions that a robot button may ask.
 */
import { withQuestions } from '../../settings/withQuestions';
import type { RobotButton } from './model/robotViews';

const questions: readonly NonNullable<RobotButton['asks']>[] = ['CloseRobotBackToDock', 'CloseRobotStop'];

export const settings = { RVC: withQuestions(questions) };
