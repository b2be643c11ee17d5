import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light } from '../../settings/model/heldSettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';
import { withQuestions } from '../../settings/withQuestions';
import { MICROWAVE_START_MESSAGE, START_MESSAGE, STOP_MESSAGE } from './model/vocabulary';
import { HIDE_PROBE_REMINDER } from './probe/model/promptKeys';

const cooking: FamilySettings = { rows: () => [light], notices: [endOfCycle] };

export const settings = {
  OV: withQuestions([START_MESSAGE, STOP_MESSAGE, HIDE_PROBE_REMINDER], cooking),
  MW: withQuestions([MICROWAVE_START_MESSAGE, STOP_MESSAGE], cooking),
};
