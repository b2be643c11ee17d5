/*
 * Shows a filter page with a switch, chips and a sort order, and a `ChipRow` by itself. The groups
 * change a copy of the filters that `FilterPage` keeps, and `onApply` gets it only at the press on
 * the main button. The played story follows that path from a reset to the applied result.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { OneChoice } from '../choices/OneChoice';
import { ChipGroup } from './ChipGroup';
import { ChipRow } from './ChipRow';
import { FilterPage } from './FilterPage';

interface Filters {
  topics: string[];
  onlyFavourites: boolean;
  order: string;
}

/**
 * Each label is also the value, so the labels must differ and can't contain a comma followed by a
 * space.
 */
const named = (labels: string) => labels.split(', ').map((label) => ({ value: label, label }));
const topics = named(
  'Red, White, Rosé, Sparkling, Sweet, Weinlagerungstemperaturempfehlungen, Regions, Grapes, Food, Glasses, Tasting, History, Vintages, Cellars',
);

const meta = {
  component: FilterPage<Filters>,
  decorators: [
    (Story) => (
      <Box flex={1} margin={-16}>
        <Story />
      </Box>
    ),
  ],
  args: {
    filters: { topics: ['White', 'Cellars'], onlyFavourites: true, order: 'Newest first' },
    noFilters: { topics: [], onlyFavourites: false, order: 'Newest first' },
    // Two topics give 6 and one gives 3. No topics give 0, which `||` turns into 42.
    countOf: (filters) => filters.topics.length * 3 || 42,
    onApply: fn(),
    // `change` merges, so each control passes only its own field.
    children: (filters, change) => (
      <>
        <ItemSemantic
          title="Favourites only"
          interactionType="toggle"
          isSelected={filters.onlyFavourites}
          onPress={() => change({ onlyFavourites: !filters.onlyFavourites })}
        />
        <ChipGroup
          title="Topics"
          choices={topics}
          values={filters.topics}
          onChange={(chosen) => change({ topics: chosen })}
        />
        <PageSection title="Order">
          <OneChoice
            choices={named('Newest first, A to Z')}
            value={filters.order}
            onChange={(order) => change({ order })}
          />
        </PageSection>
      </>
    ),
  },
} satisfies Meta<typeof FilterPage<Filters>>;
export default meta;

type Story = StoryObj<typeof meta>;

const press = (role: string, name: string) => userEvent.click(screen.getByRole(role, { name }));

export const Chosen: Story = {};

export const ResetAndApplied: Story = {
  play: async ({ args }) => {
    // 'Vintages' is the 13th topic and folded away. 'Cellars' is the 14th, but shown because it's
    // selected.
    await expect(screen.queryByText('Vintages')).toBeNull();
    await expect(screen.getByRole('checkbox', { name: 'Cellars' })).toBeChecked();
    await press('button', 'Reset');
    await press('checkbox', 'Red');
    // The reset and the new topic have only changed the page's own copy so far.
    await expect(args.onApply).not.toHaveBeenCalled();
    await press('button', 'Show 3 results');
    // 'White', 'Cellars' and the favourites switch are gone: the reset replaced all the filters
    // before 'Red' was added.
    await expect(args.onApply).toHaveBeenCalledWith({ ...args.noFilters, topics: ['Red'] });
  },
};

export const AboveAList: Story = {
  // A component of its own, since the row needs state to keep the selected topic.
  render: function Topics() {
    const [topic, setTopic] = useState('White');
    return (
      <Box padding={16}>
        <ChipRow choices={topics} value={topic} onChange={setTopic} />
      </Box>
    );
  },
};
