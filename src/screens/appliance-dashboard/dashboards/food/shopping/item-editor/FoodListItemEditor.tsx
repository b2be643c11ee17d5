/*
 * Edits a draft of one food item and sends it as an addition or as a change of a stored item,
 * depending on `editItem`. The draft begins with `start`, is changed through `updateTmpItem`, and
 * is turned into a request only in `save`. While adding, stored items of the same name are listed,
 * so that one of them can be edited instead. The page closes once the change has gone through.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import type { FoodListItem } from '@/services/model/records/foodRecords';
import { asFoodListItem, asInventoryItem } from '@/services/model/records/foodViews';
import { problemOf } from '../../editor/model/problemOf';
import { useItemDraft } from '../../editor/useItemDraft';
import { useSmartInventoryItem } from '../../editor/useSmartInventoryItem';
import { FRIDGE } from '../../model/places';
import { quantityText } from '../../model/quantityText';
import { shownName } from '../../model/shownName';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';
import { sendChange } from '../../sendChange';
import { foodListsSlice } from '../../state/foodListsSlice';
import { getListedItems } from '../../state/inventoryView';
import { useToday } from '../../useToday';
import { asFoodItem, chooseList, type FoodForm } from '../model/foodForm';
import { useOperation } from '../useOperation';
import { FoodFields } from './FoodFields';
import { FoodListChoice } from './FoodListChoice';
import { useRefrigeratorFood } from './useRefrigeratorFood';

const { addFoodItemToList, editFoodItemToInventoryList: editFoodItemToList } = foodListsSlice.actions;

const FIELDS = ['category', 'quantity', 'date', 'note', 'tags'] as const;

/**
 * Turns a stored item into form values. An item without a list counts as one in the fridge, and
 * the expiry date is formatted for the form.
 */
const formOf = (item: FoodListItem): FoodForm => ({
  ...asInventoryItem(item, item.listId ?? FRIDGE.id),
  id: item.id,
  expirationDate: getExpireDateFormatted(item.expiryDate),
});

/** Adds food to one of the refrigerator's lists, or edits an item in one. */
export function FoodListItemEditor({ editItem }: { editItem?: FoodListItem }) {
  const { macAddress, fridge, offered, hasOwnLists } = useRefrigeratorFood();
  // State keeps the value of the first render, so that `isChanged` compares with the same
  // beginning however often the page renders.
  const [start] = useState(editItem ? formOf(editItem) : { quantity: 1 });
  const form = useItemDraft(start);
  const { updateTmpItem } = useSmartInventoryItem();
  const stored = useAppSelector((state) => getListedItems(state, macAddress));
  const today = useToday();
  const { run, isSaving, hasFailed } = useOperation();
  const closePage = useClosePage();
  // `useItemDraft` can return nothing, and the lines below read the draft. The return stands after
  // the hooks because React needs the same hooks on each render.
  if (!form) return null;

  // The draft's own list wins, then the first one offered, then the fridge. An offered id becomes
  // a string to match the form.
  const foodList = form.preservationType ?? String(offered[0]?.id ?? FRIDGE.id);
  const problem = problemOf(form, !editItem);
  // Names must be identical: a draft named Rice finds a stored Rice, but not rice.
  const alike = editItem ? [] : stored.filter(({ item }) => item.name === form.name);

  async function save(values: FoodForm) {
    // The shown list is written into the values, since a draft whose list was never chosen may
    // have no `preservationType` and would be converted without one.
    const request = { macAddress, foodList, data: asFoodItem(fridge, { ...values, preservationType: foodList }) };
    // An item without an id can't be addressed, so it is added rather than edited.
    const change =
      editItem?.id === undefined
        ? addFoodItemToList(request)
        : editFoodItemToList({ ...request, foodListItem: editItem.id });
    if (await run(sendChange(change))) closePage();
  }

  return (
    <DraftPage
      isSaving={isSaving}
      hasFailed={hasFailed}
      draft={{
        values: form,
        changes: form,
        change: updateTmpItem,
        isChanged: JSON.stringify(form) !== JSON.stringify(start),
      }}
      onSave={save}
      problem={problem && translate(problem)}
    >
      <FoodFields macAddress={macAddress} fridge={fridge} form={form} isAdding={!editItem} fields={FIELDS}>
        {alike.length > 0 && (
          <PageSection title={translate('REF.INVENTORY.ALREADY_STORED')}>
            <List.Item>
              {alike.map(({ item, place }) => (
                <Item.Semantic
                  key={item.id}
                  interactionType="navigation"
                  title={`${shownName(item.name)} ${quantityText(item)}`}
                  description={shownName(place.name)}
                  feedback={{ label: translate('GLOBALS.GENERAL.EDIT') }}
                  onPress={() => NavigationService.setParams<'FoodItemEditor'>({ editItem: asFoodListItem(item) })}
                />
              ))}
            </List.Item>
          </PageSection>
        )}
        <FoodListChoice
          lists={offered}
          value={foodList}
          canAdd={hasOwnLists}
          onChange={(id) => updateTmpItem(chooseList(fridge, form, id, today))}
        />
      </FoodFields>
    </DraftPage>
  );
}
