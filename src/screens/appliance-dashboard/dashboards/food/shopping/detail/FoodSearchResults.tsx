/*
 * Lists what `searchResults` finds for the typed text and marks the results that are already on
 * the shopping list. To check this, each result is turned into the entry it would become and
 * compared with the present ones by `entriesAlike`. A marked result can still be pressed.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import type { FoodCatalogueItem, ShoppingListItem } from '@/services/model/records/foodRecords';
import { entriesAlike, newEntry, searchResults, type SearchResult } from '../model/searchFoods';
import { ShoppingListAddRow } from './ShoppingListAddRow';

interface FoodSearchResultsProps {
  catalogue: readonly FoodCatalogueItem[];
  text: string;
  entries: readonly ShoppingListItem[];
  onAdd: (result: SearchResult) => void;
}

/** The search results that can be added to the list. An empty search shows all known foods. */
export function FoodSearchResults({ catalogue, text, entries, onAdd }: FoodSearchResultsProps) {
  // Rows are keyed by name, so names must be unique and at most one result may lack one. Taps are
  // let through while the keyboard is open, so a food is added with the first tap.
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={searchResults(catalogue, text)}
      keyExtractor={({ name = '' }) => name}
      keyboardShouldPersistTaps="always"
      ItemSeparatorComponent={Separator}
      style={{ marginBottom: bottom }}
      contentContainerStyle={styles.rows}
      renderItem={({ item }) => (
        <ShoppingListAddRow
          item={item}
          tempShoppingListName={text}
          isOnList={entriesAlike(entries, newEntry(item, text)).length > 0}
          onPress={() => onAdd(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ rows: { borderRadius: 16, overflow: 'hidden' } });
