/*
 * Edits a blank draft of food and stores it in one of the active refrigerator's places.
 * `useRefrigeratorFood` supplies the places and the catalogue, the place picker changes the draft
 * through `updateTmpItem`, and `save` completes the draft and hands it to `storeFood`. If food of
 * the same name is stored already, choosing it replaces this page with the editor of that item.
 * The replacement waits for another render, as the draft must first stop counting as changed.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useToday } from '@/app/core/useToday';
import { useWhen } from '@/app/core/useWhen';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { emptyItem, finishedItem } from '../../editor/model/finishedItem';
import { problemOf } from '../../editor/model/problemOf';
import { useItemDraft } from '../../editor/useItemDraft';
import { useSmartInventoryItem } from '../../editor/useSmartInventoryItem';
import { moved } from '../../inventory/model/prefill';
import type { EditedItem } from '../../model/EditedItem';
import { FRIDGE } from '../../model/places';
import { quantityText } from '../../model/quantityText';
import { shownName } from '../../model/shownName';
import { getListedItems } from '../../state/inventoryView';
import { storeFood } from '../listOperations';
import { FoodFields } from './FoodFields';
import { PlaceChoice } from './PlaceChoice';
import { useRefrigeratorFood } from './useRefrigeratorFood';

const FIELDS = ['category', 'quantity', 'date', 'note', 'tags'] as const;
/**
 * Serves both as the draft's start and as the measure of `isChanged`, so an untouched draft
 * doesn't count as changed.
 */
const BLANK = { quantity: 1 };

/** Adds food to the active refrigerator's inventory, beginning with the known foods. */
export function KnownFoodEditor() {
  const { macAddress, kitchen, hasOwnPlaces } = useRefrigeratorFood();
  const form = useItemDraft(BLANK);
  const { updateTmpItem } = useSmartInventoryItem();
  const stored = useAppSelector((state) => getListedItems(state, macAddress));
  const [editedId, setEditedId] = useState<SmartInventoryItem['id']>();
  const today = useToday();
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();

  // Once the page has rendered without a draft to lose, it can be replaced.
  useWhen(editedId !== undefined, () =>
    NavigationService.replace('SmartInventoryEditItem', { macAddress, itemId: editedId }),
  );
  if (!form) return null;

  // The chosen place wins, then the refrigerator's first, then the fridge.
  const place = form.preservationType ?? kitchen.places[0]?.id ?? FRIDGE.id;
  const problem = problemOf(form);
  // Matches the exact name, so the section appears as soon as the draft is named like stored food.
  const alike = stored.filter(({ item }) => item.name === form.name);

  function save(values: EditedItem) {
    // The place is added here because the draft may have no `preservationType`, while the picker
    // already shows the default.
    const item = finishedItem({ ...values, preservationType: place }, emptyItem('new'));
    // `closePage` is passed on rather than called, so the page stays open until `submit` runs it.
    submit(storeFood(macAddress, [item]), closePage);
  }

  // Pressing stored item 7 sets `editedId` to 7, which makes `isChanged` false, so the page has no
  // draft to lose when it is replaced. Otherwise the JSON texts are compared, and a field set to
  // `undefined` is no change.
  return (
    <DraftPage
      {...saving}
      draft={{
        values: form,
        changes: form,
        change: updateTmpItem,
        isChanged: editedId === undefined && JSON.stringify(form) !== JSON.stringify(BLANK),
      }}
      onSave={save}
      problem={problem && translate(problem)}
    >
      <FoodFields macAddress={macAddress} kitchen={kitchen} form={form} isAdding fields={FIELDS}>
        {alike.length > 0 && (
          <PageSection title={translate('REF.INVENTORY.ALREADY_STORED')}>
            <List.Item>
              {alike.map(({ item, place: { name } }) => (
                <Item.Semantic
                  key={item.id}
                  interactionType="navigation"
                  title={`${shownName(item.name)} ${quantityText(item)}`}
                  description={shownName(name)}
                  feedback={{ label: translate('GLOBALS.GENERAL.EDIT') }}
                  onPress={() => setEditedId(item.id)}
                />
              ))}
            </List.Item>
          </PageSection>
        )}
        <PlaceChoice
          macAddress={macAddress}
          places={kitchen.places}
          value={place}
          canAdd={hasOwnPlaces}
          onChange={(id) => updateTmpItem(moved(form, id, kitchen.catalogue, today))}
        />
      </FoodFields>
    </DraftPage>
  );
}
