/*
 * Builds the settings of kettles and blenders from their stop marks; only kettles add a notice.
 */
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';
import { withQuestions } from '../../settings/withQuestions';
import { smallAppliances } from './dashboard/model/smallAppliances';

export const settings = {
  KT: withQuestions([smallAppliances.KT.stopMark], { notices: [endOfCycle] }),
  BL: withQuestions([smallAppliances.BL.stopMark]),
};
