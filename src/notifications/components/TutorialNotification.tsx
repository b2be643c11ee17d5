import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';
import type { TutorialNotice } from '../model/notices';
import type { Closable } from './Closable';
import { useOnce } from './useOnce';

/** Pages to leaf through. */
export function TutorialNotification({ uuid = '', onClose, items, ...tutorial }: TutorialNotice & Closable) {
  const once = useOnce();
  const close = () =>
    once(() => {
      tutorial.completeTutorial?.();
      onClose?.(uuid);
    });
  return (
    <Popup.Tutorial
      steps={items}
      nextLabel={tutorial.nextButtonText ?? translate('GLOBALS.GENERAL.NEXT')}
      finishLabel={tutorial.confirmButtonText ?? translate('GLOBALS.GENERAL.GOT_IT_2')}
      onClose={close}
    />
  );
}
