/*
 * Shows the three kinds of sheet and tests how they are used: opening, dragging away and reopening
 * the standard sheet, choosing from the select sheet, and expanding the persistent one. The first
 * two appear outside the story's canvas, so their tests look them up through `screen`, while the
 * persistent sheet is found through `canvas`.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import type { BottomSheetSelectProps, BottomSheetStandardProps } from '../../model/SheetProps';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { dragInStory } from '../sliders/dragInStory';
import { BottomSheet } from './BottomSheet';

/**
 * Holds the visibility that a page would hold. `isVisible` and `onClose` come after the spread
 * props, so the story's arguments can't override them.
 */
function Opened(props: BottomSheetStandardProps) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <ActionButton label="Open" onPress={() => setIsVisible(true)} />
      <BottomSheet.Standard {...props} isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </>
  );
}

const meta = {
  component: BottomSheet.Standard,
  render: (args) => <Opened {...args} />,
  args: {
    title: 'How sharing works',
    description: 'Everyone in your family group sees the appliances that you share, and runs them if you allow it.',
    primaryButton: { label: 'Create a group', onPress: fn() },
  },
} satisfies Meta<typeof BottomSheet.Standard>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Standard: Story = {
  play: async ({ canvas }) => {
    const opener = canvas.getByRole('button', { name: 'Open' });
    await userEvent.click(opener);
    // Waits, since the content of the sheet is loaded lazily.
    await screen.findByRole('dialog', { name: 'How sharing works' });
    const title = screen.getByRole('heading', { name: 'How sharing works' });
    // The dialog exists before it has finished sliding in. Dragging begins only once the title is
    // more than 100 above the window's lower edge.
    await waitFor(() => expect(title.getBoundingClientRect().bottom).toBeLessThan(window.innerHeight - 100));
    // Ten points whose second coordinate grows from 10 to 190 in steps of 20, as a downward drag.
    await dragInStory(
      title,
      Array.from({ length: 10 }, (_, step) => [0, 20 * step + 10]),
    );
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // Closing has to give the focus back to the button that opened the sheet, for those who use a
    // keyboard.
    await waitFor(() => expect(opener).toHaveFocus());
    // Opening again works only if the drag has called `onClose`. Otherwise `isVisible` would still
    // be true and the press would change nothing.
    await userEvent.click(opener);
    await screen.findByRole('dialog');
  },
};

/**
 * Keeps the selected id in state, so the mark follows the choice, and passes the option on for the
 * test to check. The sheet stays open, as `isVisible` is constant.
 */
function Choice({ onSelect }: Pick<BottomSheetSelectProps, 'onSelect'>) {
  const [selectedId, setSelectedId] = useState('2');
  return (
    <BottomSheet.Select
      isVisible
      title="What went wrong?"
      selectedId={selectedId}
      onClose={fn()}
      onSelect={(option) => {
        setSelectedId(option.id);
        onSelect(option);
      }}
      options={[
        { id: '1', label: 'The code was not read', leftIcon: 'icon.cross.danger' },
        {
          id: '2',
          label: 'Wi-Fi was not found',
          description: 'The network of your home',
          leftIcon: 'icon.cross.signal-low',
        },
        { id: '3', label: 'Bluetooth', description: 'Not for this appliance', disabled: true },
      ]}
    />
  );
}

const onSelect = fn();

export const Select: Story = {
  render: () => <Choice onSelect={onSelect} />,
  play: async () => {
    // The mock is shared by all runs of this story, so calls from an earlier run would break the
    // check that follows.
    onSelect.mockClear();
    // The third option is disabled, so pressing it must not select anything. A pattern is used
    // because the item has a description besides its label.
    await userEvent.click(await screen.findByRole('menuitem', { name: /Bluetooth/ }));
    await expect(onSelect).not.toHaveBeenCalled();
    await userEvent.click(screen.getByRole('menuitem', { name: /code/ }));
    await expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ id: '1' }));
  },
};

/**
 * The sheet attaches itself to the bottom of its surroundings, so the box gives it a height to
 * expand into.
 */
export const Persistent: Story = {
  render: () => (
    <Box height={500}>
      <BottomSheet.Persistent
        showExpandControl
        hideBackDrop
        buttonPrimary={{ label: 'Start', variant: 'primaryBrand', onPress: fn() }}
        action={{ iconMonochromeName: 'icon.cross.schedule', accessibilityLabel: 'Start later', onPress: fn() }}
        data={[
          { id: 'temperature', iconMonochromeName: 'icon.cross.temperature', title: 'Temperature', value: '40 °C' },
          { id: 'duration', iconMonochromeName: 'icon.cross.time', title: 'Duration', value: '1 h 35 min' },
        ]}
      />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The button's name changes with the state, so it is called "Show more" only while the sheet
    // is collapsed.
    await userEvent.click(canvas.getByRole('button', { name: 'Show more' }));
    await waitFor(() => expect(canvas.getByText('40 °C')).toBeVisible());
  },
};
