import { NavigationContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { Typography } from '../Typography';
import { OverlayWindow } from './OverlayWindow';

let isFocused = true;
const listeners = new Set<() => void>();

/** A page or a tab that stays mounted while another one covers it. */
const page = {
  isFocused: () => isFocused,
  addListener(_: string, listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

function cover(isCovered: boolean) {
  isFocused = !isCovered;
  listeners.forEach((listener) => listener());
}

const meta = {
  title: 'Design system/Overlay of a page',
  render: () => (
    <NavigationContext value={page as never}>
      <OverlayWindow accessibilityLabel="Temperature">
        <Typography variant="body_md_regular">Temperature</Typography>
      </OverlayWindow>
    </NavigationContext>
  ),
} satisfies Meta;
export default meta;

export const LeavesWithItsPage: StoryObj = {
  beforeEach: () => cover(false),
  play: async () => {
    await screen.findByText('Temperature');
    cover(true);
    await waitFor(() => expect(screen.queryByText('Temperature')).toBeNull());
    cover(false);
    await expect(await screen.findByText('Temperature')).toBeVisible();
  },
};
