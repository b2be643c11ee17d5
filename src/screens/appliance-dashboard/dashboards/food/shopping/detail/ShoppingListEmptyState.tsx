/*
 * Fills the detail page of a shopping list that has no rows to show, with one of two messages.
 * When filters hide the entries, a secondary button calls onShowAll; when the list has none, the
 * button calls onAdd.
 */
import { translate } from '@/app/core/translate';
import { FoodEmptyState } from '../../components/FoodEmptyState';

interface ShoppingListEmptyStateProps {
  /** The list has entries, and the filters hide them all. */
  isFiltered: boolean;
  /**
   * Offered only when isFiltered is false, as new entries wouldn't explain why the existing ones
   * are hidden.
   */
  onAdd: () => void;
  onShowAll: () => void;
}

export const ShoppingListEmptyState = ({ isFiltered, onAdd, onShowAll }: ShoppingListEmptyStateProps) =>
  isFiltered ? (
    <FoodEmptyState
      illustrationName="EMPTY_SEARCH"
      title={translate('REF.INVENTORY.EMPTY_SEARCH_LIST_TITLE')}
      description={translate('REF.SHOPPING_LIST.ALL_FILTERED_OUT')}
      button={{ label: translate('REF.INVENTORY.SHOW_ALL'), variant: 'secondary', onPress: onShowAll }}
    />
  ) : (
    <FoodEmptyState
      title={translate('REF.SHOPPING_LIST.NOTHING_ON_IT')}
      description={translate('REF.SHOPPING_LIST.EMPTY_DETAIL_DESCRIPTION')}
      button={{ label: translate('GLOBALS.GENERAL.ADD_ITEMS'), onPress: onAdd }}
    />
  );
