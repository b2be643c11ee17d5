import { useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { CycleAction } from '../model/cycleActions';

interface Props {
  action: CycleAction;
  onConfirm: () => void;
  onClose: () => void;
}

export function CycleQuestion({ action: { question, mark, command }, onConfirm, onClose }: Props) {
  const dispatch = useAppDispatch();
  const [isLastTime, setIsLastTime] = useState(false);
  const text = (part: string) => translate(`LAUNDRY.ASK.${question}.${part}`);
  const isStart = command === 'startProgram';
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
      contents={[{ title: text('TITLE'), description: text('MESSAGE'), checkbox: mark ? checkbox : undefined }]}
      primaryButton={{
        label: text('CONFIRM'),
        variant: isStart ? 'primaryBrand' : 'dangerPrimary',
        onPress: confirm,
        testID: isStart ? 'confirm-start-now' : 'confirm-stop',
      }}
      ghostButton={{ label: text('CANCEL'), onPress: onClose }}
    />
  );
}
