import { useState } from 'react';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import type { NotificationManagerProps } from '@/app/frame/delayed/slots';
import { appliancesSlice, type LastOffline } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { Notice } from '../../model/Notice';
import { noticeFinders } from '../../noticeFinders';
import { notificationsSlice } from '../../state/notificationsSlice';
import { useServiceCommunications } from '../useServiceCommunications';
import { useShownNotice } from '../useShownNotice';
import { OfflineApplianceNotification } from './OfflineApplianceNotification';

const { getAppliance, getLastApplianceOffline } = appliancesSlice.selectors;

function CoreNotice({ notice }: { notice: Notice }) {
  useShownNotice(notice);
  return null;
}

/** Where the family's code doesn't come, the notice is still told with the texts that it brings. */
function CurrentNotice({ notice }: { notice: Notice }) {
  const type = useAppSelector((state) => getAppliance(state, notice.macAddress ?? '')?.applianceTypeName);
  const { status, value: Finder = CoreNotice } = useLazyEntry(noticeFinders, type);
  return status === 'loading' ? null : <Finder notice={notice} />;
}

function LastOfflineNotice() {
  const last = useAppSelector(getLastApplianceOffline);
  const [confirmed, setConfirmed] = useState<LastOffline | null>(null);
  if (last === confirmed) return null;
  return <OfflineApplianceNotification applianceOffline={last} onConfirmClick={() => setConfirmed(last)} />;
}

/** Turns what the cloud tells into popups and toasts, one after the other, above whatever screen is open. */
export function NotificationCommon({ authLoading, translationsLoading }: NotificationManagerProps) {
  const notice = useAppSelector(notificationsSlice.selectors.getActiveNotification);
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  useServiceCommunications();
  // A sign-out closes the open popup before it clears the state: the next notice must not take its place.
  if (!isLoggedIn && !isDemoMode) return null;
  return (
    <>
      {notice && !authLoading && !translationsLoading && <CurrentNotice notice={notice} />}
      <LastOfflineNotice />
    </>
  );
}
