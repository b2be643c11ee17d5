/*
 * Keeps the state of the name field for a new shopping list and runs its creation. The caller
 * renders the field and buttons from the returned values. A submitted name is checked against the
 * existing lists first: a duplicate opens a popup that leads back to the field or cancels, and a
 * free name is saved and then reported through onCreated.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { isNameTaken } from '../model/isNameTaken';

const { createSmartStorageShoppingList } = shoppingListsSlice.actions;

/** A text field can't take the focus until the popup has closed. */
const REOPEN_MS = 500;

/** A dialog that asks for a new list's name and creates the list. */
export function useNewList(
  macAddress: string,
  lists: readonly ShoppingListRecord[],
  onCreated: (name: string) => void,
) {
  const { immersivePopup } = useNotification();
  const [name, setName] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const { submit, isSaving } = useChange();

  // Clears the name too, so that the field is empty when it's opened again.
  function close() {
    setIsOpen(false);
    setName('');
  }

  // Both cancelling and completing the popup discard the name. The edit button is exempt from
  // completion, because the typed name has to survive for the person to change it.
  const refuse = () =>
    immersivePopup(NotificationIds.SMART_INVENTORY_ID.ADD_TO_SHOPPING_ALREADY_CREATED_NEW_LIST, {
      title: translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.NEW_LIST_ALREADY_CREATED_TITLE'),
      description: translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.NEW_LIST_ALREADY_CREATED_DESCRIPTION'),
      primaryButtonText: translate('GLOBALS.GENERAL.EDIT'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressSecondaryButton: close,
      completeImmersivePopup: close,
      ignoreCompleteOnPrimaryPress: true,
      onPressPrimaryButton() {
        // Hides the field without clearing the name. Showing it again after the delay mounts it
        // anew, which is what triggers its automatic focus.
        setIsOpen(false);
        setTimeout(() => setIsOpen(true), REOPEN_MS);
      },
    });

  // Also called from the keyboard's submit key, which bypasses the disabled button, so empty names
  // and repeated submits have to be caught here.
  function create() {
    const typed = name.trim();
    if (typed === '' || isSaving) return;
    if (isNameTaken(typed, lists)) return refuse();
    // Nothing is closed or reported until the save succeeds, so a failed save keeps the typed name
    // in the field.
    submit(createSmartStorageShoppingList({ macAddress, name: typed }), () => {
      close();
      // Passes the trimmed name that was saved, by which the caller can find the list, as no id is
      // available here.
      onCreated(typed);
    });
  }

  return { name, setName, isOpen, open: () => setIsOpen(true), close, create, isSaving };
}
