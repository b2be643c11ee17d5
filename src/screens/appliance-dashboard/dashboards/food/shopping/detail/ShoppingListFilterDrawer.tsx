/*
 * Renders a bottom sheet in which a person sorts and filters a shopping list, as a small wizard
 * with four steps. The filters are copied into local state, edited there by the steps, and handed
 * to onConfirm from the first step only. The places step leads on to a form that creates a new
 * inventory position through the store and then returns to the places. Which title, body and
 * buttons the sheet gets depends on a single step value, so moving between pages never touches the
 * edited filters.
 */
import { useState, type ReactNode } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { Box } from '@/_shared/design-system/components/Box';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { foodCategoryIcon } from '../../components/getCategoryFoodList';
import type { Place } from '../../model/places';
import { shownName } from '../../model/shownName';
import { isNameTaken, POSITION_NAME_LENGTH } from '../../places/model/positionNames';
import { getAllPositions } from '../../state/inventoryView';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { AddInventoryButton } from '../components/AddInventoryButton';
import { countFilters, NO_ENTRY_FILTERS, type EntryFilters, type ListedEntry } from '../model/entryFilters';
import { ownTags } from '../model/groceries';
import { SortSelector } from './SortSelector';

const { createSmartInventoryPosition, showSmartInventoryPositionSavedAlert } = smartInventorySlice.actions;

/**
 * FILTERS is the entry page. INVENTORY and CATEGORIES return to it, while ADD_INVENTORY is reached
 * from INVENTORY and returns there.
 */
type FilterDrawerStep = 'FILTERS' | 'INVENTORY' | 'CATEGORIES' | 'ADD_INVENTORY';

/**
 * What one page contributes to the shared sheet. The title is a translation key and is translated
 * only when the sheet is rendered.
 */
interface Step {
  title: string;
  body: ReactNode;
  /**
   * The label is left out because the sheet gives the same confirm label to each step.
   */
  confirm: Omit<ButtonRecord, 'label'>;
  /**
   * The secondary button. Without it the step has only the confirm button.
   */
  beside?: ButtonRecord;
}

interface ShoppingListFilterDrawerProps {
  /**
   * The source of the tags and categories on offer, so a category that no entry has isn't listed
   * as a choice.
   */
  entries: readonly ListedEntry[];
  places: readonly Place[];
  filters: EntryFilters;
  /**
   * Receives the complete set of filters, not just what changed.
   */
  onConfirm: (filters: EntryFilters) => void;
  onClose: () => void;
}

/**
 * Builds one choice for each distinct name, in order of first appearance: 'a', 'b', 'a' gives the
 * choices 'a' and 'b'. The raw name remains the value that filters compare, and only the label
 * uses the display name.
 */
const choicesOf = (names: readonly string[]) =>
  [...new Set(names)].map((value) => ({ value, label: shownName(value) }));

/** Sorts and filters a list. Changes apply only when the drawer's first page is confirmed. */
export function ShoppingListFilterDrawer(props: ShoppingListFilterDrawerProps) {
  const { entries, places, onConfirm, onClose } = props;
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<FilterDrawerStep>('FILTERS');
  // The props only seed this state. While the drawer stays mounted, later changes to props.filters
  // don't reach it, and unmounting it without confirming drops the edits.
  const [filters, setFilters] = useState(props.filters);
  const [text, setText] = useState('');
  const { submit, isSaving, outcome } = useChange();
  const positions = useAppSelector(getAllPositions);
  // Both the check for duplicates and the saved name use the trimmed text, so spaces alone count
  // as no name.
  const customName = text.trim();
  // False, or the message to show. The check pauses during saving, because the new position may
  // reach the store before the form closes and would then clash with its own name.
  const taken = !isSaving && isNameTaken(customName, positions) && translate('REF.SMART_INVENTORY.NAME_TAKEN');
  // An empty name blocks the button with its own reason, but the text field shows only the
  // duplicate message. A new form therefore doesn't open with an error under the field.
  const problem = customName ? taken : translate('REF.SHOPPING_LIST.NAME_FIRST');

  // Merges into the filters of the current render, so two calls within one event would keep only
  // the second change. Pass fields that change together in one call.
  const change = (changed: Partial<EntryFilters>) => setFilters({ ...filters, ...changed });
  // Returns a handler instead of moving at once, so that it can be passed directly as onPress.
  const goTo = (next: FilterDrawerStep) => () => setStep(next);
  // Follows the order of places, not the order of selection, and skips chosen ids that have no
  // place. If nothing remains, the joined text is empty and the row falls back to the label for
  // all.
  const chosenPlaces = places.filter(({ id }) => filters.places.includes(id)).map(({ name }) => shownName(name));

  // Runs after the position is saved. It switches the saved alert off in the store, as the drawer
  // itself leads back to the places, and clears the text so that the form starts empty the next
  // time.
  function onInventoryAdded() {
    dispatch(showSmartInventoryPositionSavedAlert(false));
    setText('');
    setStep('INVENTORY');
  }

  // The elements for all four steps are created on each render, but only the current step's body
  // is mounted. State that must survive a change of step therefore has to live in this component.
  // The chosen tags are added to the tags of the entries, so that a selected tag can still be
  // unselected when no entry carries it any more.
  const steps: Record<FilterDrawerStep, Step> = {
    FILTERS: {
      title: 'REF.INVENTORY.FILTER.TITLE',
      confirm: { onPress: () => onConfirm(filters) },
      beside:
        countFilters(filters) > 0
          ? { label: translate('GLOBALS.GENERAL.RESET'), onPress: () => setFilters(NO_ENTRY_FILTERS) }
          : undefined,
      body: (
        <>
          <SortSelector value={filters.sort} onChange={(sort) => change({ sort })} />
          <ChipGroup
            title={translate('REF.INVENTORY.OWNERSHIP_OPTION_TITLE')}
            choices={choicesOf([...entries.flatMap(({ entry }) => ownTags(entry)), ...filters.tags])}
            values={filters.tags}
            onChange={(tags) => change({ tags })}
          />
          <List.Item>
            <Item.Semantic
              interactionType="navigation"
              title={translate('REF.INVENTORY.FILTER.POSITIONS')}
              description={chosenPlaces.join(', ') || translate('GLOBALS.GENERAL.ALL')}
              onPress={goTo('INVENTORY')}
            />
            <Item.Semantic
              interactionType="navigation"
              title={translate('REF.INVENTORY.FILTER.CATEGORIES')}
              description={filters.categories.length > 0 ? undefined : translate('GLOBALS.GENERAL.ALL')}
              onPress={goTo('CATEGORIES')}
            />
          </List.Item>
          <Box flexDirection="row" flexWrap="wrap" gap={8}>
            {filters.categories.map((name) => (
              <Chips
                key={name}
                label={shownName(name)}
                iconMonochromeName="icon.common.close"
                isSelected
                onPress={() => change({ categories: toggled(filters.categories, name) })}
              />
            ))}
          </Box>
        </>
      ),
    },
    INVENTORY: {
      title: 'REF.INVENTORY.FILTER.POSITIONS',
      confirm: { onPress: goTo('FILTERS') },
      body: (
        <>
          <ChipGroup
            title={translate('REF.SHOPPING_LIST.GOES_INTO')}
            choices={places.map(({ id, name }) => ({ value: id, label: shownName(name) }))}
            values={filters.places}
            onChange={(chosen) => change({ places: chosen })}
          />
          <AddInventoryButton addNewInventory={goTo('ADD_INVENTORY')} />
        </>
      ),
    },
    CATEGORIES: {
      title: 'REF.INVENTORY.FILTER.CATEGORIES',
      confirm: { onPress: goTo('FILTERS') },
      body: (
        <ChipGroup
          title={translate('REF.SHOPPING_LIST.ON_THE_LIST')}
          choices={choicesOf(entries.map(({ category }) => category)).map((choice) => ({
            ...choice,
            icon: foodCategoryIcon(choice.value),
          }))}
          values={filters.categories}
          onChange={(categories) => change({ categories })}
        />
      ),
    },
    ADD_INVENTORY: {
      title: 'REF.INVENTORY.ADD_INVENTORY',
      confirm: {
        isDisabled: !!problem,
        disabledReason: problem || undefined,
        isLoading: isSaving,
        // Only a successful save should leave the form, so the return to the places is passed as a
        // callback instead of following the call.
        onPress: () => submit(createSmartInventoryPosition({ customName }), onInventoryAdded),
      },
      beside: {
        label: translate('GLOBALS.GENERAL.BACK'),
        iconMonochromeName: 'icon.common.arrow-back',
        onPress: goTo('INVENTORY'),
      },
      body: (
        <>
          <NotSavedNote outcome={outcome} />
          <TextField
            label={translate('REF.SHOPPING_LIST.PLACE_NAME')}
            value={text}
            onChange={setText}
            maxLength={POSITION_NAME_LENGTH}
            errorMessage={taken || undefined}
          />
        </>
      ),
    },
  };

  // The confirm part is spread before the label, which completes it to a full button record.
  const { title, body, confirm, beside } = steps[step];
  return (
    <BottomSheet.Standard
      isVisible
      title={translate(title)}
      onClose={onClose}
      primaryButton={{ ...confirm, label: translate('GLOBALS.GENERAL.CONFIRM') }}
      secondaryButton={beside}
    >
      {body}
    </BottomSheet.Standard>
  );
}
