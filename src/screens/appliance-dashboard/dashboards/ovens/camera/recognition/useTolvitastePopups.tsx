/*
 * Decides when a lost connection deserves a popup and supplies its texts. The hook collects the
 * facts, the oven's reach and whether control is needed, and DuePopup applies them to the
 * definition above it.
 */
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { DuePopup } from '@/screens/appliance-dashboard/components/DuePopup';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import type { DashboardPopup } from '@/screens/appliance-dashboard/model/DashboardPopup';
import type { Reach } from '@/screens/appliance-dashboard/model/reach';
import { useTolvitasteData } from './useTolvitasteData';

const outOfReach: DashboardPopup<{ reach: Reach; needsControl: boolean }> = {
  id: NotificationIds.COOK_ID.TOLVITASTE_OVEN_DISCONNECTED_OR_RC_OFF,
  // Without a recognition or a recognised dish under way, an oven that is out of reach causes no
  // popup here.
  isDue: ({ reach, needsControl }) => needsControl && (reach === 'OFFLINE' || reach === 'REMOTE_CONTROL_OFF'),
  // The reach becomes part of the text keys, for example APPLIANCE_DASHBOARD.OFFLINE_TITLE. A
  // further reach in isDue therefore needs its own two texts.
  content: ({ reach }) => ({
    imageUri: 'WIFI_UNAVAILABLE',
    title: translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`),
    description: translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`),
    primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
    noSecondaryButton: true,
  }),
};

/**
 * Shows a popup if the oven loses its connection during a recognition or while the dish is cooking. The page has to
 * render the returned element.
 */
export function useTolvitastePopups({ isRecognising = false } = {}) {
  const reach = useReach();
  const { isTolvitasteRunning } = useTolvitasteData();
  return <DuePopup popup={outOfReach} facts={{ reach, needsControl: isRecognising || isTolvitasteRunning }} />;
}
