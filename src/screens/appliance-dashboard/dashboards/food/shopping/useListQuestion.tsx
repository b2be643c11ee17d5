import { useEffect, useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { WIDGET } from '../model/inventoryKey';
import { readAllAlerts, updateAlertAsyncStorage } from './dontShowAgain';
import { listQuestions, type ListAction } from './model/ListAction';

const popups = [
  ['COMPLETE', 'InventoryConfirmCompleteListPopup'],
  ['REPEAT', 'InventoryConfirmRestoreListPopup'],
] as const;

interface Question {
  action: ListAction;
  count: number;
  act: () => void;
}

const logFailure = (error: unknown) => logger.error('The marks of the shopping list questions are out of reach', error);

/**
 * Asks for confirmation before lists are completed, repeated or deleted, depending on the appliance's notification
 * settings.
 */
export function useListQuestion(macAddress: string) {
  const dispatch = useAppDispatch();
  const settings = useAppSelector((state) => notificationsSlice.selectors.getSettingsOf(state, macAddress));
  const [marks, setAllAlert] = useState<Partial<Record<ListAction, boolean>>>({});
  const [question, setQuestion] = useState<Question>();
  useEffect(() => void readAllAlerts(macAddress).then(setAllAlert, logFailure), [macAddress]);
  const lacksSettings = !settings && macAddress !== WIDGET;
  useEffect(() => {
    if (lacksSettings) dispatch(notificationsSlice.actions.retrieveNotificationSettings(undefined));
  }, [dispatch, lacksSettings]);

  /** What is deleted can't be restored, so the question isn't left out before the settings are known. */
  const isWanted = (action: ListAction) => (lacksSettings ? action === 'DELETE' : !!settings?.[listQuestions[action]]);

  function mark(action: ListAction, isMarked: boolean) {
    setAllAlert({ ...marks, [action]: isMarked });
    updateAlertAsyncStorage(action, macAddress, isMarked).catch(logFailure);
  }

  function proceed({ action, act }: Question) {
    setQuestion(undefined);
    for (const [marked, popup] of popups) if (marks[marked]) dispatch(popupsSlice.actions.hidePopup(popup));
    if (marks[action] && isWanted(action))
      dispatch(setNotificationSetting({ data: { [listQuestions[action]]: false }, applianceId: macAddress }));
    act();
  }

  function ask(action: ListAction, count: number, act: () => void) {
    if (!isWanted(action)) return proceed({ action, count, act });
    // The question was switched on again in the settings, so its "Don't show this again" is unticked.
    if (marks[action]) mark(action, false);
    setQuestion({ action, count, act });
  }

  const close = () => setQuestion(undefined);
  const dialog = question && (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate(`REF.SHOPPING_LIST.QUESTION_TITLE.${question.action}`, { count: question.count }),
          description: translate(`REF.SHOPPING_LIST.QUESTION.${question.action}.DESCRIPTION`),
          checkbox: {
            label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
            isSelected: marks[question.action],
            onPress: (isMarked) => mark(question.action, isMarked),
          },
        },
      ]}
      primaryButton={{
        label: translate(`REF.SHOPPING_LIST.QUESTION.${question.action}.CONFIRM`),
        variant: question.action === 'DELETE' ? 'dangerPrimary' : undefined,
        onPress: () => proceed(question),
        testID: 'confirm-list-action',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
      onCloseHandler={close}
    />
  );
  return { ask, dialog };
}
