/*
 * Checks how a dashboard's popup follows the page that it belongs to. The first story covers the
 * page, uncovers it and answers the popup; the second swaps the appliance while a popup is open.
 * Both open the real dialog through the notifications that asPage provides, and find it by its
 * title.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { asPage } from '@/notifications/asPage';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { DashboardPopup } from '../model/DashboardPopup';
import { DuePopup } from './DuePopup';

const popup: DashboardPopup<object> = {
  id: NotificationIds.COOK_ID.STEAM_DESCALING,
  // Due at all times, so in the first story only covering the page or answering can take the popup
  // away.
  isDue: () => true,
  isOnce: true,
  content: fn(() => ({ title: 'Time to descale', primaryButtonText: 'Show me how', onPressPrimaryButton: coverPage })),
};

const meta = {
  title: 'Dashboard/Popup of a dashboard',
  component: DuePopup<object>,
  args: { popup, facts: {} },
  parameters: { slices: [popupsSlice] },
  decorators: [asPage],
} satisfies Meta<typeof DuePopup<object>>;
export default meta;

/**
 * Gives null rather than throwing when the dialog is absent, so it serves both for waiting until
 * it shows and until it has gone.
 */
const dialog = () => screen.queryByRole('dialog', { name: 'Time to descale' });
/**
 * Goes back one page and waits until one "First" fewer is mounted. With two pages open it waits
 * for one, so the next step doesn't start during the transition.
 */
async function uncover() {
  const pages = screen.getAllByText('First').length;
  NavigationService.getNavigation()?.goBack();
  await waitFor(() => expect(screen.getAllByText('First')).toHaveLength(pages - 1));
}

export const WaitsForItsPage: StoryObj<typeof meta> = {
  async play() {
    await waitFor(() => expect(dialog()).toBeVisible());
    coverPage();
    // What it opens would be about the appliance above.
    await waitFor(() => expect(dialog()).toBeNull());
    await uncover();
    await waitFor(() => expect(dialog()).toBeVisible());

    await userEvent.click(screen.getByRole('button', { name: 'Show me how' }));
    await waitFor(() => expect(screen.getAllByText('First')).toHaveLength(2));
    await uncover();
    // One call for the first showing and one for the return after the first cover. The popup has
    // then been answered, so the second return doesn't raise it again.
    await expect(popup.content).toHaveBeenCalledTimes(2);
  },
};

/**
 * Filled in by the render function below, so that the play function can change React state from
 * outside.
 */
let openOther = () => {};

/** As a notice does it on an open dashboard: the other appliance's takes its place. */
export const ComesForTheNextAppliance: StoryObj<typeof meta> = {
  render: function Dashboards(args) {
    const [appliance, setAppliance] = useState('first');
    openOther = () => setAppliance('other');
    const content = () => ({ title: `Descale the ${appliance}`, primaryButtonText: 'Fine' });
    // The key makes React unmount the first popup and mount a new one, rather than pass new props
    // to the same instance.
    return <DuePopup key={appliance} {...args} popup={{ ...popup, content }} />;
  },
  async play() {
    await screen.findByRole('dialog', { name: 'Descale the first' });
    openOther();
    await screen.findByRole('dialog', { name: 'Descale the other' });
  },
};
