import type { FamilySettings } from '../../settings/model/FamilySettings';
import { temperatureUnit, touchTone } from '../../settings/model/heldSettings';
import type { NoticeSetting } from '../../settings/notifications/model/noticeSettings';

const drinkTimers: NoticeSetting = {
  name: 'advancedDrinkAssistant',
  title: 'REF.SMART_DRINK_ASSISTANT.SETTING',
  description: 'REF.SMART_DRINK_ASSISTANT.SETTING_DESCRIPTION',
};

const cold: FamilySettings = { rows: () => [touchTone, temperatureUnit], notices: [drinkTimers] };

export const settings = { REF: cold, FRE: cold };
