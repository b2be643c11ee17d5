/*
 * Plays through the cases in which a notice about an open door closes by itself or has to stay.
 * The story writes notices and door reports straight into the store, as the cloud would, and
 * watches the dialog that appears. Its steps build on each other: each starts from the door value
 * that the previous one left behind.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { CoolNotice } from './CoolNotice';

/**
 * Passes on whichever notice is active in the store, so that dispatching one is enough to show it.
 */
function FromCloud() {
  const notice = useAppSelector(notificationsSlice.selectors.getActiveNotification);
  return notice && <CoolNotice notice={notice} />;
}

const meta = {
  parameters: { slices: [appliancesSlice, notificationsSlice, popupsSlice, refrigeratorSlice] },
  render: () => (
    <NotificationProvider>
      <FromCloud />
    </NotificationProvider>
  ),
} satisfies Meta;
export default meta;

/**
 * First the door is seen open and then shut. After that, a second notice arrives for which no
 * opening is ever reported.
 */
export const OpenDoor: StoryObj = {
  async play() {
    const { dispatch } = getStore();
    const tell = (title: string) =>
      dispatch(
        notificationsSlice.actions.storeActiveNotification({
          type: 'DOOR_OPEN',
          uiType: 'IMMERSIVE_POPUP',
          macAddress: 'aa-01',
          title,
        }),
      );
    // Gives the app 300 ms to react. Where the dialog has to stay there is no change to wait for,
    // so the check needs a fixed delay.
    const pause = () => new Promise((resolve) => setTimeout(resolve, 300));
    // Here '1' reports an open door and '0' a shut one. Without lastUpdate the report carries no
    // time, so it can't count as newer than the notice.
    const report = (parNewVal: string, lastUpdate = '') => {
      const data = { doorStatusZ1: { parNewVal, lastUpdate } };
      dispatch(appliancesSlice.actions.updateShadow({ macAddress: 'aa-01', data }));
      return pause();
    };
    const readList = () =>
      dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'aa-01', applianceTypeName: 'REF' }]));
    readList();
    // The door counts as shut before the notice arrives, and the dialog still has to appear.
    await report('0');
    tell('The door is open');
    await screen.findByRole('dialog', { name: 'The door is open' });
    await report('1');
    // A list may lack the values. That doesn't shut the door.
    readList();
    await pause();
    await expect(screen.getByRole('dialog')).toBeVisible();
    await report('0');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

    // The report of this opening is still on its way.
    tell('The door is open again');
    await screen.findByRole('dialog', { name: 'The door is open again' });
    await pause();
    // The last report is still the '0' from before this notice, which mustn't close it.
    await expect(screen.getByRole('dialog')).toBeVisible();
    // It never comes, but that of the shut door.
    await report('0', new Date().toISOString());
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};
