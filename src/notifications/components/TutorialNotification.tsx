import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';
import type { TutorialNotice } from '../model/notices';
import type { Closable } from './Closable';
import { useOnce } from './useOnce';

/** Pages to leaf through. */
export function TutorialNotification({ uuid = '', onClose, items, ...tutorial }: TutorialNotice & Closable) {
  const once = useOnce();
  const close = (isFinished: boolean) =>
    once(() => {
      try {
        (isFinished ? tutorial.confirmButtonAction : tutorial.cancelButtonAction)?.();
        tutorial.completeTutorial?.();
        tutorial.onModalHide?.();
      } finally {
        onClose?.(uuid);
      }
    });
  return (
    <Popup.Tutorial
      steps={items}
      nextLabel={tutorial.nextButtonText ?? translate('GLOBALS.GENERAL.NEXT')}
      finishLabel={tutorial.confirmButtonText ?? translate('GLOBALS.GENERAL.GOT_IT_2')}
      onFinish={() => close(true)}
      onClose={() => close(false)}
    />
  );
}
