import type { FamilySettings } from '../../settings/model/FamilySettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';

const KT: FamilySettings = { notices: [endOfCycle] };

export const settings = { KT };
