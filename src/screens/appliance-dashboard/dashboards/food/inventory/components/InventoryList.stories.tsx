/*
 * Checks two behaviours of the inventory list in a browser: a changed search scrolls it to the top
 * without taking the focus from the field, and a row without handlers isn't a button.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { campaignsSlice } from '@/screens/content/campaigns/state/campaignsSlice';
import { FRIDGE } from '../../model/places';
import { InventoryList } from './InventoryList';

/**
 * There must be enough rows to overflow the box of 400 by at least 900, or the story couldn't
 * scroll that far.
 */
const rows = Array.from({ length: 40 }, (_, id) => ({
  key: String(id),
  listed: {
    item: { id, name: `Milk ${id}`, quantity: 1 },
    place: FRIDGE,
    category: 'Milk',
    name: '',
    categoryName: '',
    plainName: '',
  },
  groupSize: 0,
}));

/**
 * The rows aren't filtered by the text, so a jump to the top can't come from a shorter list.
 */
function Searched() {
  const [search, setSearch] = useState('');
  return (
    <Box height={400}>
      <SearchBar value={search} onChange={setSearch} placeholder="Search" />
      <InventoryList rows={rows} search={search} onPress={fn()} />
    </Box>
  );
}

const meta = { component: Searched, parameters: { slices: [campaignsSlice] } } satisfies Meta<typeof Searched>;
export default meta;

export const ASearchGoesOnAsTheListReturnsToItsTop: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const list = await canvas.findByTestId('inventory-list');
    // Away from the top first, since the check for 0 would otherwise pass without any scrolling.
    list.scrollTop = 900;
    const field = canvas.getByRole('textbox');
    await userEvent.type(field, 'm');
    await waitFor(() => expect(list.scrollTop).toBe(0));
    // A browser reports the end of a scroll a little later.
    await new Promise((resolve) => setTimeout(resolve, 200));
    await expect(field).toHaveFocus();
  },
};

export const ARowThatOpensNothingIsNoButton: StoryObj<typeof meta> = {
  render: () => <InventoryList rows={rows.slice(0, 1)} search="" />,
  async play({ canvas }) {
    await canvas.findByText('Milk 0');
    await expect(canvas.queryByRole('button')).toBeNull();
  },
};
