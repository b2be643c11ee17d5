import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light } from '../../settings/model/heldSettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';
import { withQuestions } from '../../settings/withQuestions';
import { START_MESSAGE, STOP_MESSAGE } from './model/vocabulary';
import { HIDE_PROBE_REMINDER } from './probe/model/promptKeys';

const cooking: FamilySettings = { rows: () => [light], notices: [endOfCycle] };
const oven = withQuestions([START_MESSAGE, STOP_MESSAGE, HIDE_PROBE_REMINDER], cooking);

export const settings = { OV: oven, MW: oven };
