import { useEffect, useState } from 'react';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import type { NotificationManagerProps } from '@/session/delayed/slots';
import { appliancesSlice, type LastOffline } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { Notice } from '../../model/Notice';
import { noticeFinders } from '../../noticeFinders';
import { notificationsSlice } from '../../state/notificationsSlice';
import { useServiceCommunications } from '../useServiceCommunications';
import { useShownNotice } from '../useShownNotice';
import { OfflineApplianceNotification } from './OfflineApplianceNotification';

const { getAppliance, getLastApplianceOffline, isListLoaded } = appliancesSlice.selectors;

function CoreNotice({ notice }: { notice: Notice }) {
  useShownNotice(notice);
  return null;
}

/** How long a notice that has started the app waits for the list of appliances. */
const PATIENCE_MS = 10_000;

/** Fallback: if the appliance's family or its code isn't known, the notice is shown with its own texts. */
function CurrentNotice({ notice }: { notice: Notice }) {
  const isTypeDue = useAppSelector((state) => !!notice.macAddress && !isListLoaded(state));
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = isTypeDue ? setTimeout(() => setHasWaited(true), PATIENCE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [isTypeDue]);
  const type = useAppSelector((state) => getAppliance(state, notice.macAddress ?? '')?.applianceTypeName);
  const { status, value: Finder = CoreNotice } = useLazyEntry(noticeFinders, type);
  return status === 'loading' || (isTypeDue && !hasWaited) ? null : <Finder notice={notice} />;
}

function LastOfflineNotice() {
  const last = useAppSelector(getLastApplianceOffline);
  const [confirmed, setConfirmed] = useState<LastOffline | null>(null);
  const isBack = useAppSelector(
    (state) => getAppliance(state, last?.macAddress ?? '')?.connectionStatus?.category === 'CONNECTED',
  );
  if (isBack && last !== confirmed) setConfirmed(last);
  if (last === confirmed) return null;
  return <OfflineApplianceNotification applianceOffline={last} onConfirmClick={() => setConfirmed(last)} />;
}

/** Shows the cloud's notices as popups and toasts, one after the other, above every screen. */
export function NotificationCommon({ authLoading, translationsLoading }: NotificationManagerProps) {
  const notice = useAppSelector(notificationsSlice.selectors.getActiveNotification);
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  useServiceCommunications();
  // A sign-out closes the open popup before the state is cleared: the next notice must not be shown in between.
  if (!isLoggedIn && !isDemoMode) return null;
  return (
    <>
      {notice && !authLoading && !translationsLoading && <CurrentNotice notice={notice} />}
      <LastOfflineNotice />
    </>
  );
}
