/*
 * Plays through the notice that the oven is hot and checks that it disappears once the oven is
 * off. Current passes the store's active notification to CookNotice, and the play function changes
 * the store directly instead of using an appliance. CookNotice renders nothing itself, so the
 * checks look for the dialog on the whole screen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { CookNotice } from './CookNotice';

function Current() {
  const notice = useAppSelector(notificationsSlice.selectors.getActiveNotification);
  return notice ? <CookNotice notice={notice} /> : null;
}

const meta = {
  component: Current,
  parameters: { slices: [notificationsSlice, popupsSlice, appliancesSlice, liveSlice] },
  render: () => (
    <NotificationProvider>
      <Current />
    </NotificationProvider>
  ),
} satisfies Meta<typeof Current>;
export default meta;

export const HotUntilItIsSwitchedOff: StoryObj<typeof meta> = {
  async play() {
    const { dispatch } = getStore();
    const macAddress = 'oven';
    const report = (status: Phase) => dispatch(appliancesSlice.actions.storeApplianceStatus({ macAddress, status }));
    // The oven must be cooking when the notice arrives, as READY would count as off at once.
    report('COOKING');
    dispatch(liveSlice.actions.setLive());
    dispatch(
      notificationsSlice.actions.storeActiveNotification({ type: 'END_PREHEATING', uiType: 'POPUP', macAddress }),
    );
    // Without this wait the last check could pass before a dialog had ever been shown.
    await screen.findByRole('dialog');
    // READY counts as off only while the state is live, which is why setLive comes earlier.
    report('READY');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};
