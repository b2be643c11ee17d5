/*
 * Adds the question `BPS_SUGGESTION` to the settings of WH appliances.
 */
import { withQuestions } from '../../settings/withQuestions';
import { BPS_SUGGESTION } from './model/modes';

export const settings = { WH: withQuestions([BPS_SUGGESTION]) };
