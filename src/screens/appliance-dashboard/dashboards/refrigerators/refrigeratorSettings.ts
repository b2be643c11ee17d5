/*
 * Describes the settings page that refrigerators and freezers share: its rows, its switchable
 * notices and the text for unpairing. Questions that can be silenced are added through
 * `withQuestions`.
 */
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { temperatureUnit, touchTone } from '../../settings/model/heldSettings';
import type { NoticeSetting } from '../../settings/notifications/model/noticeSettings';
import { withQuestions } from '../../settings/withQuestions';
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

/**
 * Identified by notification id, unlike the shopping list's questions, which take their names from
 * `listQuestions`.
 */
const questions = [
  NotificationIds.SMART_INVENTORY_ID.CONFIRM_REMOVE_ITEM,
  NotificationIds.SMART_INVENTORY_ID.CONFIRM_ZERO_QUANTITY_DELETE,
];

const cold = withQuestions(questions, {
  rows: () => [touchTone, temperatureUnit],
  notices: [drinkTimers, listQuestion('COMPLETE'), listQuestion('REPEAT'), listQuestion('DELETE')],
  unpairingCard: () => ({ title: 'REF.UNPAIRING.TITLE', description: 'REF.UNPAIRING.TEXT' }),
});

/**
 * Both families use the same object, so a change to `cold` affects refrigerators and freezers
 * alike.
 */
export const settings = { REF: cold, FRE: cold };
