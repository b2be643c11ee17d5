import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light } from '../../settings/model/heldSettings';
import { endOfCycle } from '../../settings/notifications/model/noticeSettings';

const oven: FamilySettings = { rows: () => [light], notices: [endOfCycle] };

export const settings = { OV: oven, MW: oven };
