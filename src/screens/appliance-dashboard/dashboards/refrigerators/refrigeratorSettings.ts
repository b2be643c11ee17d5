import type { FamilySettings } from '../../settings/model/FamilySettings';
import { temperatureUnit, touchTone } from '../../settings/model/heldSettings';
import type { NoticeSetting } from '../../settings/notifications/model/noticeSettings';
import { listQuestions, type ListAction } from '../food/shopping/model/ListAction';

const drinkTimers: NoticeSetting = {
  name: 'advancedDrinkAssistant',
  title: 'REF.SMART_DRINK_ASSISTANT.SETTING',
  description: 'REF.SMART_DRINK_ASSISTANT.SETTING_DESCRIPTION',
};

/** Confirmations with a "Don't show this again" checkbox. */
const listQuestion = (action: ListAction): NoticeSetting => ({
  name: listQuestions[action],
  title: `REF.SHOPPING_LIST.ASKS_FIRST.${action}`,
  description: `REF.SHOPPING_LIST.QUESTION.${action}.DESCRIPTION`,
  isOptIn: true,
});

const cold: FamilySettings = {
  rows: () => [touchTone, temperatureUnit],
  notices: [drinkTimers, listQuestion('COMPLETE'), listQuestion('REPEAT'), listQuestion('DELETE')],
};

export const settings = { REF: cold, FRE: cold };
