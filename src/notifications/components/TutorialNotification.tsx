/*
 * Shows a tutorial and holds which page is open. However it ends, the notification's callbacks run
 * once and the notification is then closed.
 */
import { useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import type { TutorialPopupProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { useOnce } from './useOnce';

/** Pages to leaf through. */
export function TutorialNotification({ uuid = '', onClose, ...tutorial }: TutorialPopupProps & Closable) {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const once = useOnce();
  // Runs the confirm or cancel action, then `completeTutorial` and `onModalHide`. If one of them
  // throws, the rest are skipped, but `onClose` still follows.
  const close = (isFinished: boolean) =>
    once(
      () => {
        (isFinished ? tutorial.confirmButtonAction : tutorial.cancelButtonAction)?.();
        tutorial.completeTutorial?.();
        tutorial.onModalHide?.();
      },
      () => onClose?.(uuid),
    );
  // The handlers after the spread replace the notification's own, which `close` calls instead.
  return (
    <Tutorial
      {...tutorial}
      isVisible
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
      confirmButtonAction={() => close(true)}
      cancelButtonAction={() => close(false)}
      completeTutorial={() => close(false)}
    />
  );
}
