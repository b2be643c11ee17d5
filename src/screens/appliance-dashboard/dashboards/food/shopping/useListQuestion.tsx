/*
 * Decides whether a change of shopping lists needs a confirmation, and builds the dialog for it.
 * `ask` either runs the given act at once or keeps it as the open question, which the confirm
 * button hands to `proceed`. The ticks of "Don't show this again" are held per action and turn
 * into a notification setting only when the person goes ahead. The caller has to render `dialog`,
 * or a kept question is never seen.
 */
import { useEffect, useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import { WIDGET } from '../model/inventoryKey';
import { readAllAlerts, updateAlertAsyncStorage } from './dontShowAgain';
import { listQuestions, type ListAction } from './model/ListAction';

/**
 * A deletion has no popup to hide, so it's missing here.
 */
const popups = [
  ['COMPLETE', 'InventoryConfirmCompleteListPopup'],
  ['REPEAT', 'InventoryConfirmRestoreListPopup'],
] as const;

type Lists = readonly ShoppingListRecord[];

interface Question {
  action: ListAction;
  lists: Lists;
  act: () => void;
}

const logFailure = (error: unknown) => logger.error('The marks of the shopping list questions are out of reach', error);

/**
 * Asks for confirmation before lists are completed, repeated or deleted, depending on the appliance's notification
 * settings. The home's own inventory has none.
 */
export function useListQuestion(macAddress: string) {
  const dispatch = useAppDispatch();
  const settings = useAppSelector((state) => notificationsSlice.selectors.getSettingsOf(state, macAddress));
  // Empty until the stored marks are read. A failed read is only logged, so the boxes then start
  // unticked.
  const [marks, setAllAlert] = useState<Partial<Record<ListAction, boolean>>>({});
  const [question, setQuestion] = useState<Question>();
  useEffect(() => void readAllAlerts(macAddress).then(setAllAlert, logFailure), [macAddress]);
  const hasSettings = macAddress !== WIDGET;
  useWhen(!settings && hasSettings, () => dispatch(notificationsSlice.actions.retrieveNotificationSettings(undefined)));

  /** What is deleted can't be restored, so only a setting leaves the question out. */
  const isWanted = (action: ListAction) => (settings ? !!settings[listQuestions[action]] : action === 'DELETE');

  // Saved as soon as the box is pressed, so a mark outlives a cancelled question. The next `ask`
  // that shows the question clears it.
  function mark(action: ListAction, isMarked: boolean) {
    setAllAlert({ ...marks, [action]: isMarked });
    updateAlertAsyncStorage(action, macAddress, isMarked).catch(logFailure);
  }

  function proceed({ action, act }: Question) {
    setQuestion(undefined);
    // Looks at all marks, not just at this action's: confirming a deletion also hides the
    // completion popup if COMPLETE is marked.
    for (const [marked, popup] of popups) if (marks[marked]) dispatch(popupsSlice.actions.hidePopup(popup));
    // If the question was skipped because its setting is already off, `isWanted` is false and the
    // setting isn't sent again.
    if (marks[action] && isWanted(action))
      dispatch(setNotificationSetting({ data: { [listQuestions[action]]: false }, applianceId: macAddress }));
    act();
  }

  function ask(action: ListAction, lists: Lists, act: () => void) {
    if (!isWanted(action)) return proceed({ action, lists, act });
    // The question was switched on again in the settings, so its "Don't show this again" is unticked.
    if (marks[action]) mark(action, false);
    // Keeps `act` as it was when the question was asked; later renders don't replace it.
    setQuestion({ action, lists, act });
  }

  const close = () => setQuestion(undefined);
  const dialog = question && (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate(`REF.SHOPPING_LIST.QUESTION_TITLE.${question.action}`, {
            count: question.lists.length,
            name: question.lists[0]?.name,
          }),
          description: translate(`REF.SHOPPING_LIST.QUESTION.${question.action}.DESCRIPTION`),
          checkbox: hasSettings
            ? {
                label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
                isSelected: marks[question.action],
                onPress: (isMarked) => mark(question.action, isMarked),
              }
            : undefined,
        },
      ]}
      primaryButton={{
        label: translate(`REF.SHOPPING_LIST.QUESTION.${question.action}.CONFIRM`),
        variant: question.action === 'DELETE' ? 'dangerPrimary' : undefined,
        // `proceed` belongs to the latest render, so a box ticked while the dialog is open counts.
        onPress: () => proceed(question),
        testID: 'confirm-list-action',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
      onCloseHandler={close}
    />
  );
  return { ask, dialog };
}
