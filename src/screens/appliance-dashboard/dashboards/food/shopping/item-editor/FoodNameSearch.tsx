/*
 * Looks up typed text in the food catalogue and reports the chosen name through `onChoose`. The
 * typed text is state of this component, while the item's name stays with the parent. A
 * suggestion, the person's own wording and a submitted search all pass through `choose`, which
 * also ends the search.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { translate } from '@/app/core/translate';
import type { FoodCatalogueItem } from '@/services/model/records/foodRecords';
import { foodName } from '../model/foodName';
import { searchResults } from '../model/searchFoods';

interface FoodNameSearchProps {
  title: string;
  /** The item's current name. */
  name?: string;
  catalogue: readonly FoodCatalogueItem[];
  onChoose: (name: string) => void;
}

const MOST_RESULTS = 40;

/** A search field with known foods as suggestions. The item's current name is shown below it. */
export function FoodNameSearch({ title, name, catalogue, onChoose }: FoodNameSearchProps) {
  const [text, setText] = useState('');
  const typed = text.trim();
  // Once the item has a name, the catalogue is searched only after something is typed; without a
  // name, it is searched for empty text too.
  const results = typed || !name ? searchResults(catalogue, typed) : [];
  // A result without a name offers the typed text itself, so the limit must not cut it off: as the
  // last of 61 results, it is shown after the first 40.
  const shown = results.filter((food, place) => place < MOST_RESULTS || !food.name);

  function choose(chosen: string) {
    // Submitting nothing but spaces gives an empty name, which isn't reported.
    if (chosen) onChoose(chosen);
    setText('');
  }

  return (
    <Box gap={8}>
      <Heading
        title={title}
        link={text === '' ? undefined : { label: translate('IH.BUTTONS.RESET'), onPress: () => setText('') }}
      />
      <SearchBar
        value={text}
        onChange={setText}
        onSubmit={() => choose(typed)}
        placeholder={translate('REF.INVENTORY.PLACEHOLDER_SEARCH_ITEM')}
      />
      {shown.length > 0 && (
        <List.Item>
          {shown.map(({ name: known }) => (
            <Item.Semantic
              key={known ?? ''}
              interactionType="navigation"
              title={known ? foodName(known) : translate('REF.INVENTORY.OWN_NAME', { name: typed })}
              onPress={() => choose(known ? foodName(known) : typed)}
            />
          ))}
        </List.Item>
      )}
      {!!name && <Heading bold title={foodName(name)} />}
    </Box>
  );
}
