/*
 * Edits a shopping list entry without a save button. `entryAsItem` turns the entry into a draft,
 * `useSaveAsYouGo` gets the draft and the `save` function, and `asEntryChanges` turns the changes
 * back into data for the entry. The save state is shown in the page's subtitle, with an error box
 * after a failure. Leaving the page triggers a last save.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { sendChange } from '@/app/frame/sendChange';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import { asEntryChanges, entryAsItem } from '../../editor/model/entries';
import { useItemDraft } from '../../editor/useItemDraft';
import { saveStateTexts, useSaveAsYouGo } from '../../editor/useSaveAsYouGo';
import type { EditedItem } from '../../model/EditedItem';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { FoodFields } from './FoodFields';
import { useRefrigeratorFood } from './useRefrigeratorFood';

const { editItemToShoppingList } = shoppingListsSlice.actions;

const FIELDS = ['category', 'quantity', 'note', 'tags'] as const;

interface ShoppingEntryEditorProps {
  entry: ShoppingListItem;
  shoppingList: ShoppingListRecord['id'];
}

/** Edits an entry of a refrigerator's shopping list. Changes are saved automatically; the header shows the status. */
export function ShoppingEntryEditor({ entry, shoppingList }: ShoppingEntryEditorProps) {
  const dispatch = useAppDispatch();
  const { macAddress, kitchen } = useRefrigeratorFood();
  // The entry in the store can change while the page is open, so its first version is kept as the
  // fixed start of the draft.
  const [start] = useState(() => entryAsItem(entry));
  const form = useItemDraft(start);

  function save(_: EditedItem, changes: EditedItem) {
    const address = { macAddress, shoppingList, shoppingListItem: start.id, fromDetails: false, noLoading: true };
    const data = asEntryChanges(changes, entry, kitchen.catalogue);
    return dispatch(sendChange(editItemToShoppingList({ ...address, data })));
  }
  // While there is no draft yet, spreading `undefined` adds nothing and the value equals `start`,
  // so nothing looks changed.
  const { state, saveNow } = useSaveAsYouGo({ ...start, ...form }, save);
  // The cleanup below is created once; the effect event lets it call the `saveNow` of the latest
  // render, not that of the first.
  const saveRest = useEffectEvent(saveNow);
  // With an empty dependency list, the cleanup runs when the component unmounts, not after each
  // change.
  useEffect(() => () => saveRest(), []);

  // The category's picker is a separate page, and `setParams` would change the parameters of that page while it's
  // focused.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) NavigationService.setParams<'FoodItemEditor'>({ subtitle: translate(saveStateTexts[state]) });
  }, [isFocused, state]);

  const done = { label: translate('GLOBALS.GENERAL.DONE'), onPress: NavigationService.goBack };
  return (
    <PageFrame buttons={{ buttonPrimary: done }}>
      {state === 'failed' && (
        <InfoBoxStandalone
          type="error"
          description={translate('REF.SMART_INVENTORY.NOT_SAVED')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: saveNow }}
        />
      )}
      {form && <FoodFields macAddress={macAddress} kitchen={kitchen} form={form} fields={FIELDS} />}
    </PageFrame>
  );
}
