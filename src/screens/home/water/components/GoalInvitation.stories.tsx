/*
 * Tests in Storybook that the invitation to set a daily goal belongs to its page. One story covers
 * the page while the dialog is open and expects it to go. The other lets the page load while it's
 * covered, and expects the dialog only after going back.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useGoalInvitation } from './useGoalInvitation';

/**
 * Stands in for the real page with nothing but the hook, so the dialog can come from nowhere else.
 */
function WaterPage() {
  useGoalInvitation();
  return null;
}

const meta = {
  title: 'Home/Invitation to a daily goal',
  component: WaterPage,
  parameters: { slices: [popupsSlice] },
  decorators: [asPage],
} satisfies Meta;
export default meta;

export const LeavesWithItsPage: StoryObj = {
  async play() {
    await screen.findByRole('dialog', { name: 'Set your daily goal' });
    // As a link does, which leaves this page open below its own.
    coverPage();
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

/**
 * Replaced when `Loading` renders, so that `play` can set the component's state from outside.
 */
let load = () => {};

export const WaitsForItsPage: StoryObj = {
  render: function Loading() {
    const [isLoaded, setIsLoaded] = useState(false);
    load = () => setIsLoaded(true);
    return isLoaded ? <WaterPage /> : <></>;
  },
  async play() {
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Story'));
    coverPage();
    // The other page must be in front before `load` is called, or the invitation could rightly
    // open at once.
    await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('First'));
    load();
    // The search is expected to fail: half a second without a dialog shows that the invitation
    // waits.
    await expect(screen.findByRole('dialog', {}, { timeout: 500 })).rejects.toThrow();
    NavigationService.goBack();
    await screen.findByRole('dialog', { name: 'Set your daily goal' });
  },
};
