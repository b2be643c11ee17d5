/*
 * Offers to rename or delete one place and leaves the consequences to its parent. Renaming is only
 * reported through `onRename`, while deletion is carried out here after a question: an answer
 * closes the question, and a confirmed one sends the change and then calls `onDeleted`.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import type { FoodList } from '@/services/model/records/foodRecords';
import { FRIDGE } from '../../model/places';
import { sendChange } from '../../sendChange';
import { foodListsSlice } from '../../state/foodListsSlice';
import { useOperation } from '../useOperation';

interface OwnPlaceProps {
  place: FoodList;
  onRename: () => void;
  /**
   * Called after the deletion has succeeded, so that the parent can select another place.
   */
  onDeleted: () => void;
}

/** Renames or deletes a place that a person has added. Deleting it moves its food to the fridge. */
export function OwnPlace({ place: { id: inventoryId, name }, onRename, onDeleted }: OwnPlaceProps) {
  const [isAsking, setIsAsking] = useState(false);
  const { run, isSaving } = useOperation();

  async function remove() {
    // `onDeleted` isn't called for a failed deletion, so the parent keeps its selection.
    if (await run(sendChange(foodListsSlice.actions.deleteInventoryFoodList({ inventoryId })))) onDeleted();
  }
  return (
    <>
      <List.Item>
        <Item.Action
          title={translate('REF.SMART_INVENTORY.RENAME_NAMED', { name })}
          iconMonochromeName="icon.common.edit"
          onPress={onRename}
        />
        <Item.Action
          title={translate('REF.SMART_INVENTORY.DELETE_NAMED', { name })}
          iconMonochromeName="icon.cross.delete"
          variant="destructive"
          isDisabled={isSaving}
          onPress={() => setIsAsking(true)}
        />
      </List.Item>
      <QuestionDialog
        isVisible={isAsking}
        title={translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.DELETE_POPUP_TITLE', { positionName: name })}
        description={translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.DELETE_POPUP_CONTENT', {
          defaultPosition: translate(FRIDGE.name),
        })}
        button={{ label: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM'), variant: 'dangerPrimary' }}
        onAnswer={(isConfirmed) => {
          // The question closes for either answer, before the request starts; `isSaving` then
          // disables the delete action while the request runs.
          setIsAsking(false);
          if (isConfirmed) void remove();
        }}
      />
    </>
  );
}
