import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useGoalInvitation } from './useGoalInvitation';

function WaterPage() {
  useGoalInvitation();
  return null;
}

function Pages() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <ActionButton label="Home" onPress={() => setIsOpen(false)} />
      {isOpen && <WaterPage />}
    </>
  );
}

const meta = {
  title: 'Home/Invitation to a daily goal',
  render: () => (
    <NotificationProvider>
      <Pages />
    </NotificationProvider>
  ),
  parameters: { slices: [popupsSlice] },
} satisfies Meta;
export default meta;

export const LeavesWithItsPage: StoryObj = {
  play: async ({ canvas }) => {
    const home = canvas.getByRole('button', { name: 'Home' });
    await screen.findByRole('dialog', { name: 'Set your daily goal' });
    // As a link does: the popup itself takes the presses.
    home.click();
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};
