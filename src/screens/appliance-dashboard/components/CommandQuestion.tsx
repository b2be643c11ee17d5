import { useState } from 'react';
import { useStore } from 'react-redux';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isSurelyOtherRun } from '@/appliances/model/presentRun';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';

interface CommandQuestionProps {
  /** The prefix of its text keys TITLE, MESSAGE, CONFIRM and CANCEL. */
  texts: string;
  /** The key under which "Don't show this again" is stored. Without it that isn't offered. */
  mark?: string;
  /** A danger, told after the message. */
  warning?: string;
  /** Confirming has no destructive effect, so the button isn't red. */
  isHarmless?: boolean;
  confirmTestID: string;
  onConfirm: () => void;
  onClose: () => void;
}

const { getPresentRun } = appliancesSlice.selectors;

/** Asks before a command that affects a running or scheduled program. Once another one has begun, it closes. */
export function CommandQuestion(props: CommandQuestionProps) {
  const { texts, mark, warning, isHarmless, confirmTestID, onConfirm, onClose } = props;
  const dispatch = useAppDispatch();
  const [isLastTime, setIsLastTime] = useState(false);
  const store = useStore<AppState>();
  const macAddress = useMacAddress();
  const [asked] = useState(() => ({ macAddress, run: getPresentRun(store.getState(), macAddress) }));
  const isOver = useAppSelector((state) => isSurelyOtherRun(asked.run, getPresentRun(state, asked.macAddress)));
  useWhen(isOver, () => onClose());
  const text = (part: string) => translate(`${texts}.${part}`);
  const description = warning ? `${text('MESSAGE')} ${warning}` : text('MESSAGE');
  const checkbox = {
    label: translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
    isSelected: isLastTime,
    onPress: setIsLastTime,
  };

  function confirm() {
    if (mark && isLastTime) dispatch(popupsSlice.actions.hidePopup(mark));
    onClose();
    onConfirm();
  }

  return (
    <Popup.Standard
      onCloseHandler={onClose}
      contents={[{ title: text('TITLE'), description, checkbox: mark ? checkbox : undefined }]}
      primaryButton={{
        label: text('CONFIRM'),
        variant: isHarmless ? 'primaryBrand' : 'dangerPrimary',
        onPress: confirm,
        testID: confirmTestID,
      }}
      ghostButton={{ label: text('CANCEL'), onPress: onClose }}
    />
  );
}
