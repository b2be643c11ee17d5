/*
 * Puts together the hood's dashboard: header, notes on its reach, the card with the controls, the
 * sync card and the tutorials. HoodDashboard requests the data and waits until the store belongs
 * to this hood, then OpenHood renders the page. Locks and toasts meet here: a press on a locked
 * control raises a toast, which is shown on top of the page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { ToastView } from '@/notifications/components/ToastView';
import { useNotification } from '@/notifications/useNotification';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { HoodDelay } from '../delay/HoodDelay';
import { useRunOut } from '../delay/useRunOut';
import { ColouredLightRow } from '../lights/ColouredLightRow';
import { WhiteLightRow } from '../lights/WhiteLightRow';
import { getHoodSettings } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';
import { TolviSyncCard } from '../sync/TolviSyncCard';
import { HOODTutorials } from '../tutorials/HOODTutorials';
import { HoodControlAirExtraction } from './HoodControlAirExtraction';
import { HoodHeader } from './HoodHeader';
import { useHoodLocks } from './useHoodLocks';
import { useHoodToast } from './useHoodToast';
import { WatchdogRow } from './WatchdogRow';

const { actions, selectors } = hoodSlice;

/** Dark, but different from the grey of the toasts on top of it. */
const CARD = '#0B3B52';

/**
 * Expects the store to hold this hood's data already, because the selectors below don't take a
 * macAddress.
 */
function OpenHood({ macAddress }: { macAddress: string }) {
  const reach = useReach(macAddress);
  const isFocused = useIsFocused();
  // Without settings there is nothing to control, so ProgramsNote takes the place of the card.
  const settings = useAppSelector(getHoodSettings);
  // Keeps the watchdog's row visible while it's on, even if the settings don't contain
  // fromWatchdog. Otherwise the user couldn't switch it off here.
  const watchdog = useAppSelector(selectors.getWatchdog);
  const scrollView = useScrollToNews(macAddress);
  const { currentNotification } = useNotification();
  // raise is shared by the locks and the sync card, so their toasts go through the same queue.
  const { toast, raise } = useHoodToast();
  const locks = useHoodLocks(reach, raise);
  useRunOut();

  return (
    <>
      <DashboardContainer ref={scrollView} style={{ gap: 12 }}>
        <HoodHeader isStale={reach === 'STALE'} />
        <ReachNotes macAddress={macAddress} reach={reach} />
        {settings ? (
          <Box borderRadius={16} paddingVertical={4} backgroundColor={CARD}>
            <HoodControlAirExtraction {...locks.extraction} />
            <WhiteLightRow {...locks.lights} />
            <ColouredLightRow {...locks.lights} />
            {settings.delayTime && <HoodDelay {...locks.extraction} />}
            {(settings.fromWatchdog || watchdog) && <WatchdogRow {...locks.watchdog} />}
          </Box>
        ) : (
          <ProgramsNote macAddress={macAddress} />
        )}
        <TolviSyncCard macAddress={macAddress} raise={raise} />
        <HOODTutorials isVisible={isFocused} />
      </DashboardContainer>
      {/* This toast has no timeout, so the app's temporary messages are shown first. */}
      {toast && isFocused && !currentNotification && <ToastView key={toast.message} {...toast} />}
    </>
  );
}

/** Renders nothing while the store still has another hood's data. */
export function HoodDashboard({ macAddress }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => selectors.getKnownHood(state) === macAddress);
  // Called before the check on isKnown takes effect, so the requests don't depend on the page
  // being visible. They would otherwise never start for a hood that isn't known yet.
  useKeptFresh(() => {
    dispatch(actions.getTolviSync(macAddress));
    dispatch(actions.readWatchdog());
  }, macAddress);
  // The key remounts the page for another hood, so raised toasts and other local state aren't
  // carried over.
  return isKnown && <OpenHood key={macAddress} macAddress={macAddress} />;
}
