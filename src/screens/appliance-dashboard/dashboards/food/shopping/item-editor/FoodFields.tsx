import type { ReactNode } from 'react';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { SmartInventoryItemForm } from '../../editor/components/SmartInventoryItemForm';
import type { Field } from '../../editor/model/fields';
import { useSmartInventoryItem } from '../../editor/useSmartInventoryItem';
import { shownName } from '../../model/shownName';
import { useToday } from '../../useToday';
import { editorTitle } from '../model/editorTitle';
import { chooseName, type FoodForm, type Refrigerator } from '../model/foodForm';
import { FoodNameSearch } from './FoodNameSearch';

interface FoodFieldsProps {
  macAddress: string;
  fridge: Refrigerator;
  form: FoodForm;
  isAdding?: boolean;
  fields: readonly Field[];
  /** Rendered between the name and the form. */
  children?: ReactNode;
}

/** The search for a food's name. The other fields appear once a name is chosen. */
export function FoodFields({ macAddress, fridge, form, isAdding = false, fields, children }: FoodFieldsProps) {
  const { updateTmpItem } = useSmartInventoryItem();
  const today = useToday();
  const params = useKuvRoute<'FoodItemEditor'>().params ?? {};
  return (
    <>
      <FoodNameSearch
        title={translate(editorTitle(params))}
        name={form.name}
        catalogue={fridge.foodItemsRefrigerator}
        onChoose={(text) => updateTmpItem(chooseName(fridge, form, text, isAdding, today))}
      />
      {!!form.name && (
        <>
          {children}
          <SmartInventoryItemForm
            macAddress={macAddress}
            fields={fields}
            hiddenTags={fridge.foodListsRefrigerator.flatMap(({ name }) => [name, shownName(name)])}
            showPrefilledDateAlert={form.isDatePrefilled}
          />
        </>
      )}
    </>
  );
}
