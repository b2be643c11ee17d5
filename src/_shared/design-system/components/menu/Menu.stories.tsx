/*
 * Opens a menu, picks its first item, waits until it has closed and opens it again, which shows
 * that closing leaves the button ready for another press. A second menu with the same items is
 * mounted all the time, so queries must name the one they mean.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '../Box';
import { Menu } from './Menu';

const onRename = fn();

const meta = {
  component: Menu.Dropdown,
  args: {
    accessibilityLabel: 'More',
    items: [
      { id: 'rename', label: 'Rename', iconMonochromeName: 'icon.common.edit', onPress: onRename },
      {
        id: 'pin',
        label: 'Pin to the top',
        iconMonochromeName: 'icon.cross.pin-outlined',
        onPress: fn(),
        isDisabled: true,
      },
      { id: 'remove', label: 'Remove', iconMonochromeName: 'icon.cross.delete', onPress: fn(), variant: 'destructive' },
    ],
  },
} satisfies Meta<typeof Menu.Dropdown>;
export default meta;

export const OpenedTwice: StoryObj<typeof meta> = {
  render: (args) => (
    <Box alignItems="flex-end" gap={300}>
      <Menu.Dropdown {...args} />
      <Menu.DropdownMenuExposed items={args.items} accessibilityLabel="Always open" />
    </Box>
  ),
  play: async ({ canvas }) => {
    onRename.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'More' }));
    // The menu appears only after its button has been measured, so the query waits, and it
    // searches the whole screen rather than the canvas.
    const menu = await screen.findByRole('menu', { name: 'More' });
    await userEvent.click(menu.querySelector('[role=menuitem]')!);
    await expect(onRename).toHaveBeenCalledOnce();
    // The old menu must be gone first, or the search after the second click could find it.
    await waitFor(() => expect(menu).not.toBeInTheDocument());
    await userEvent.click(canvas.getByRole('button', { name: 'More' }));
    // The menu has opacity 0 until its size is known, so being in the document isn't enough.
    await waitFor(async () => expect(await screen.findByRole('menu', { name: 'More' })).toBeVisible());
  },
};
