/*
 * Shows the partner section and raises a toast when that section reports that the partner can't be
 * reached. The flag passes from the section's setter to the toast and is cleared when the toast
 * closes.
 */
import { useState } from 'react';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { HubGamificationSection } from './HubGamificationSection';

export function GamificationComponent() {
  const [isSnackbarVisible, setIsSnackbarVisible] = useState(false);
  const { toastMessageV2 } = useNotification();

  // Uses the notification queue: rendered here, the snackbar would scroll with the list on some phones.
  useWhen(isSnackbarVisible, () =>
    toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, {
      text: translate('GAMIFICATION.VIZEVA.HUB_SECTION_TOAST'),
      // Lets a later failure switch the flag on again; while it's still true, another one changes
      // nothing.
      closeAction: () => setIsSnackbarVisible(false),
    }),
  );

  return <HubGamificationSection setIsVisibleGamificationSnackbar={setIsSnackbarVisible} />;
}
