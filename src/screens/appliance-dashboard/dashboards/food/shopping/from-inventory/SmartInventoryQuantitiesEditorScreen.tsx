/*
 * Edits the quantities of several inventory items in one draft and saves them together. The draft
 * holds only the changes, and each render applies them to the items from the store to get the
 * visible rows and the list of edits to send. Steps, ticks and deletions go through the same
 * change function, so nothing reaches the store before saving. If an edit would bring a quantity
 * to 0, a popup asks for confirmation first.
 */
import { FlatList } from 'react-native';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NotificationTypes } from '@/notifications/model/NotificationRequest';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { FoodEmptyState } from '../../components/FoodEmptyState';
import { InventoryItem } from '../../components/InventoryItem';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { ListSkeleton } from '../components/ListSkeleton';
import { listStyles } from '../components/listStyles';
import { changeItems, NO_CHANGES, shownItems, stepped, withChanges, type ItemChange } from '../model/quantityChanges';
import { openInventory } from '../openStorage';
import { useOperation } from '../useOperation';
import { useChosenItems } from './useChosenItems';

const { editSmartInventoryItems } = smartInventorySlice.actions;
/**
 * Identifies the popup both when it is shown and when checking whether it is already open.
 */
const QUESTION = NotificationIds.SMART_INVENTORY_ID.CONFIRM_ZERO_QUANTITY_DELETE;

/** Edits the remaining quantities of several items. Items with a quantity of 0 are deleted. */
export function SmartInventoryQuantitiesEditorScreen() {
  const { params } = useKuvRoute<'SmartInventoryQuantitiesEditor'>();
  const { macAddress } = params;
  const { chosen, status, reload } = useChosenItems(params);
  const { show, isAlreadyPushed } = useNotification();
  // The rest holds the state of the saving, which is spread into the page and also consulted for
  // its status.
  const { runAndLeave, ...saving } = useOperation();
  // Starts without changes. Returning to this value is also how the undo button restores deleted
  // rows.
  const draft = useDraft(NO_CHANGES);

  const items = chosen.map(({ item }) => item);
  const shown = shownItems(items, draft.values);
  // Taken from the visible rows, so a row that is no longer shown doesn't count towards the number
  // in the delete button.
  const checkedIds = shown.filter(({ checked }) => checked).map(({ id }) => id);
  // The comparison by index relies on withChanges returning the items in their original order and
  // number, so the filter has to come after it. With stored quantities 2 and 3, stepping the
  // second to 4 and back to 3 leaves nothing to save, while stopping at 4 sends only that item.
  // Deletions are kept whatever the quantity was.
  const edited = withChanges(items, draft.values)
    .filter(({ quantity, deleted }, place) => deleted || quantity !== items[place]?.quantity)
    .map(({ id, quantity }) => ({ id, quantity }));
  // Derives the next draft from the current one for the given ids. A single row passes one id, and
  // the buttons above the list pass several.
  const change = (ids: typeof checkedIds, made: ItemChange) =>
    draft.change(changeItems(items, draft.values, ids, made));

  function save() {
    const edit = editSmartInventoryItems({ macAddress, quickEdit: true, items: edited });
    // Leaving is handed over as a callback, so that the operation decides when the inventory
    // opens.
    runAndLeave(edit, () => openInventory(macAddress));
  }

  // Saves directly if no quantity drops to 0. Otherwise the popup decides: its primary button
  // saves by itself, so the result is checked only for 'hidden', which saves without that press.
  // Any other result keeps the draft on screen.
  async function confirm() {
    if (edited.every(({ quantity }) => quantity > 0)) return save();
    // Another press on save while the popup is open must not stack a second one.
    if (isAlreadyPushed(QUESTION)) return;
    const end = await show({
      id: QUESTION,
      notificationTypes: NotificationTypes.ImmersivePopup,
      props: {
        title: translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.POPUP_DELETE_TITLE'),
        description: translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.POPUP_DELETE_DESCRIPTION'),
        primaryButtonText: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM'),
        secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
        isBgRed: true,
        dontShowPopupAgainCheckboxVisible: true,
        onPressPrimaryButton: save,
      },
    });
    if (end === 'hidden') save();
  }

  // The rows carry the edited item but not its place or category, so these are looked up by id in
  // the unedited data.
  const listed = new Map(chosen.map((food) => [food.item.id, food]));
  // Only visible rows are included, so selecting all doesn't touch deleted ones.
  const allIds = shown.map(({ id }) => id);
  return (
    <DraftPage
      {...saving}
      title={translate('REF.INVENTORY.CHANGE_QUANTITIES')}
      isScrollable={false}
      draft={{ ...draft, isChanged: edited.length > 0 }}
      onSave={confirm}
      problem={edited.length === 0 ? translate('REF.INVENTORY.QUANTITIES.CHANGE_FIRST') : undefined}
      status={saving.isSaving ? undefined : status}
      skeleton={<ListSkeleton />}
      emptyState={{ illustrationName: 'GROCERIES', title: translate('REF.INVENTORY.CHOSEN_ARE_GONE') }}
      onRetry={reload}
    >
      <Box flex={1}>
        {shown.length > 0 && (
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingHorizontal={16}>
            <Checkbox
              label={translate('REF.INVENTORY.QUANTITIES.SELECT_ALL')}
              isSelected={draft.values.isAllSelected}
              onPress={(checked) => change(allIds, { checked })}
            />
            {checkedIds.length > 0 && (
              <LinkButton
                label={translate('REF.INVENTORY.QUANTITIES.DELETE_CHECKED', { count: checkedIds.length })}
                onPress={() => change(checkedIds, 'delete')}
              />
            )}
          </Box>
        )}
        <FlatList
          data={shown}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={shown.length > 0 ? listStyles.rows : listStyles.empty}
          ListEmptyComponent={
            <FoodEmptyState
              title={translate('REF.INVENTORY.QUANTITIES.ALL_DELETED')}
              button={{
                label: translate('GLOBALS.GENERAL.UNDO'),
                variant: 'secondary',
                // Drops the whole draft, including steps and ticks made before the deletion.
                onPress: () => draft.change(NO_CHANGES),
              }}
            />
          }
          renderItem={({ item, index }) => (
            <InventoryItem
              item={item}
              place={listed.get(item.id)?.place.name}
              category={listed.get(item.id)?.category}
              isChecked={item.checked}
              onPress={() => change([item.id], { checked: !item.checked })}
              onStep={(_, direction) => change([item.id], { newQty: stepped(item, direction) })}
              isLast={index === shown.length - 1}
            />
          )}
        />
      </Box>
    </DraftPage>
  );
}
