/*
 * Shows the filter drawer below the names of the garments it arranges, both connected through
 * `garmentsSlice`. The interaction picks an order and two tags, and checks the names before and
 * after confirming.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect, useState } from 'react';
import { expect, screen, userEvent } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { garmentsSlice } from '../../state/garmentsSlice';
import { arrangeGarments } from '../model/arrangeGarments';
import { InventoryFilters } from './InventoryFilters';

const { actions, selectors } = garmentsSlice;

/**
 * Scarf lacks 'Office', so it's the one that drops out when both tags are required.
 */
const garments = [
  { id: '1', name: 'Blazer', tags: ['Office', 'Wool'] },
  { id: '2', name: 'Scarf', tags: ['Wool'] },
  { id: '3', name: 'Cardigan', tags: ['Office', 'Wool'] },
];

function Wardrobe() {
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(true);
  const filters = useAppSelector(selectors.getLabelInventoryFilters);
  const sort = useAppSelector(selectors.getLabelInventorySort);
  const names = arrangeGarments(garments, filters, sort).map(({ name }) => name);
  // `void` keeps the effect from returning the result of the dispatch, which React would take for
  // a cleanup function.
  useEffect(() => void dispatch(actions.storeLabelInventoryList(garments)), [dispatch]);
  return (
    <>
      <Typography variant="body_md_regular">{names.join(', ')}</Typography>
      <InventoryFilters isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </>
  );
}

export default { component: Wardrobe, parameters: { slices: [garmentsSlice] } } satisfies Meta<typeof Wardrobe>;

/** The list only changes when the filters are confirmed. */
export const SortedAndNarrowed: StoryObj<typeof Wardrobe> = {
  async play() {
    // The order of the clicks matters: the orders appear after 'Sort by', and 'All of them' only
    // once two tags are selected.
    for (const text of ['Sort by', 'Name, A to Z', 'Office', 'Wool', 'All of them'])
      await userEvent.click(await screen.findByText(text, {}, { timeout: 10_000 }));
    // The drawer's choices aren't stored yet, so the names are still unfiltered and in the initial
    // order, here the reverse of the list.
    await expect(screen.getByText('Cardigan, Scarf, Blazer')).toBeInTheDocument();
    await userEvent.click(screen.getByTestId('confirm-option'));
    await expect(await screen.findByText('Blazer, Cardigan')).toBeInTheDocument();
  },
};
