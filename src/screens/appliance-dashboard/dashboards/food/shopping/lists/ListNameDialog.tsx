/*
 * Saves a list's name: with a list, the confirmed name goes to renameList, and without one to
 * createList for the given macAddress. The operation is passed to submit of useChange together
 * with onSaved, and the other values of that hook are spread into NameDialog. A name that
 * isNameTaken finds among the other lists gets an error text.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { translate } from '@/app/core/translate';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import { createList, renameList, type ListAt } from '../listOperations';
import { isNameTaken } from '../model/isNameTaken';

/** Without a list the dialog creates a new one. */
interface ListNameDialogProps extends Omit<ListAt, 'list'> {
  list?: ShoppingListRecord;
  lists: readonly ShoppingListRecord[];
  onClose: () => void;
  onSaved: () => void;
}

export function ListNameDialog({ list, lists, onClose, onSaved, ...at }: ListNameDialogProps) {
  const { submit, ...progress } = useChange();
  // The list being renamed is left out, so keeping its present name doesn't count as a clash with
  // itself.
  const others = lists.filter(({ id }) => id !== list?.id);
  return (
    <NameDialog
      {...progress}
      title={translate(list ? 'REF.SHOPPING_LIST.EDIT_ITEM_DRAWER' : 'REF.SHOPPING_LIST.NEW_LIST')}
      name={list?.name ?? ''}
      field={{ label: translate('REF.SHOPPING_LIST.LIST_NAME'), testID: 'list-name' }}
      button={{ label: translate(list ? 'BLOCKS.DRAFT.SAVE' : 'REF.SHOPPING_LIST.CREATE'), testID: 'save-list' }}
      missingText={translate('REF.SHOPPING_LIST.NAME_FIRST')}
      errorOf={(name) => (isNameTaken(name, others) ? translate('REF.SHOPPING_LIST.NAME_TAKEN') : undefined)}
      onConfirm={(name) => submit(list ? renameList({ ...at, list }, name) : createList(at.macAddress, name), onSaved)}
      onClose={onClose}
    />
  );
}
