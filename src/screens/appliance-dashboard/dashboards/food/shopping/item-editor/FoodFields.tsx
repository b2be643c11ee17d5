/*
 * Combines the search for a food's name with the form for its other properties. Choosing a name
 * derives a new version of the edited item and writes it to the shared temporary item. The form
 * prop is expected to reflect that item, so a chosen name comes back through the parent and makes
 * the remaining fields appear.
 */
import type { ReactNode } from 'react';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { SmartInventoryItemForm } from '../../editor/components/SmartInventoryItemForm';
import type { Field } from '../../editor/model/fields';
import { useSmartInventoryItem } from '../../editor/useSmartInventoryItem';
import type { EditedItem } from '../../model/EditedItem';
import { shownName } from '../../model/shownName';
import { editorTitle } from '../model/editorTitle';
import { chooseName } from '../model/foodForm';
import type { Kitchen } from '../model/groceries';
import { FoodNameSearch } from './FoodNameSearch';

interface FoodFieldsProps {
  macAddress: string;
  /**
   * Supplies the catalogue for the search and the food lists. The names of those lists are hidden
   * from the form's tags in both raw and display form, as a tag may be stored either way.
   */
  kitchen: Kitchen;
  /**
   * The current state of the edited item. An empty name keeps the children and the form hidden.
   */
  form: EditedItem;
  /**
   * Passed on when a name is chosen, so that adding and editing can fill in the item differently.
   */
  isAdding?: boolean;
  /**
   * Which fields the form offers, so that each editor can show its own selection.
   */
  fields: readonly Field[];
  /** Rendered between the name and the form. */
  children?: ReactNode;
}

/** The search for a food's name. The other fields appear once a name is chosen. */
export function FoodFields({ macAddress, kitchen, form, isAdding = false, fields, children }: FoodFieldsProps) {
  const { updateTmpItem } = useSmartInventoryItem();
  const today = useToday();
  // The route may be opened without params, and the title still needs an object to read from.
  const params = useKuvRoute<'FoodItemEditor'>().params ?? {};
  return (
    <>
      <FoodNameSearch
        title={translate(editorTitle(params))}
        name={form.name}
        catalogue={kitchen.catalogue}
        onChoose={(text) => updateTmpItem(chooseName(kitchen, form, text, isAdding, today))}
      />
      {!!form.name && (
        <>
          {children}
          <SmartInventoryItemForm
            macAddress={macAddress}
            fields={fields}
            hiddenTags={kitchen.foodLists.flatMap(({ name }) => [name, shownName(name)])}
          />
        </>
      )}
    </>
  );
}
