/*
 * Lists the places and lets the user add, rename or delete them. A single text state serves both
 * the row being renamed and the field for a new place, and the edited id decides which of the two
 * a submit applies to; the field for a new place is therefore hidden during a rename. Changes are
 * sent through usePositionChanges, which calls back to clear the text once a name has been saved.
 * Until then the typed text stays in the field, so a name that wasn't accepted can be corrected.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { useAppSelector } from '@/app/core/hooks';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { InventorySkeleton } from '../inventory/components/InventorySkeleton';
import { useInventory } from '../inventory/useInventory';
import { FRIDGE } from '../model/places';
import { getAllPositions } from '../state/inventoryView';
import { useInventoryError } from '../useInventoryError';
import { NameInput } from './components/NameInput';
import { PositionRow } from './components/PositionRow';
import { isNameTaken } from './model/positionNames';
import { usePositionChanges } from './usePositionChanges';

/** The editor for the places. They belong to the account, so all inventories share them. */
export function SmartInventoryEditPosition() {
  const { macAddress } = useKuvRoute<'SmartInventoryEditPosition'>().params;
  const { items, status, reload } = useInventory(macAddress);
  const avaiableInventoryPositions = useAppSelector(getAllPositions);
  const { immersivePopup } = useNotification();
  // Undefined while no row is being edited; the text below then belongs to the new place.
  const [editedId, setEditedId] = useState<SmartInventoryPosition['id']>();
  const [editText, setEditText] = useState('');
  const [isAdding, setIsAdding] = useState(false);
  useInventoryError();

  // Starts renaming the given place with its current name as the text. Without a place it clears
  // both id and text, which leaves the field for a new place empty.
  const edit = (position?: SmartInventoryPosition) => {
    setEditedId(position?.id);
    setEditText(position?.customName ?? '');
    setIsAdding(false);
  };
  // The keyboard has to be dismissed here, as the name field keeps its focus on submit.
  const endEditing = () => {
    edit(undefined);
    Keyboard.dismiss();
  };
  const { isBusy, create, rename, remove } = usePositionChanges(endEditing);

  const name = editText.trim();
  const edited = avaiableInventoryPositions.find(({ id }) => id === editedId);
  // Leaves out the edited place, so that its own name doesn't count as taken. When nothing is
  // edited, a new name is compared with all places.
  const others = avaiableInventoryPositions.filter((position) => position !== edited);
  // Not checked during a change, as the list may then already contain the name just sent while the
  // field still shows it.
  const isTaken = !isBusy && isNameTaken(name, others);
  const save = () => {
    if (isBusy || isTaken) return;
    // An empty or unchanged name sends nothing and only ends the editing. The name was trimmed
    // before, so " Cellar " is unchanged if the place is called "Cellar".
    if (!name || name === edited?.customName) endEditing();
    else if (edited) rename(name, edited.id);
    else create(name);
  };

  const askToDelete = ({ id, customName: positionName }: SmartInventoryPosition) =>
    immersivePopup(NotificationIds.SMART_INVENTORY_ID.POSITION_DELETED, {
      isBgRed: true,
      title: translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.DELETE_POPUP_TITLE', { positionName }),
      description: translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.DELETE_POPUP_CONTENT', {
        defaultPosition: translate(FRIDGE.name).toUpperCase(),
      }),
      primaryButtonText: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      // Nothing is sent until the user confirms; the popup only keeps the id of the place.
      onPressPrimaryButton: () => remove(id),
    });

  // The status is handed on only while the inventory has no items, so a reload with items present
  // leaves the places on screen. Built-in places get no buttons, and during a rename no row has
  // them, so a second rename can't start over the shared text. Leaving an edited row drops its
  // unsaved text, whereas leaving the field for a new place only hides the counter and keeps what
  // was typed.
  return (
    <PageFrame
      title={translate('REF.INVENTORY.FILTER.POSITIONS')}
      subtitle={translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.DESCRIPTION')}
      status={items.length === 0 ? status : undefined}
      onRetry={reload}
      skeleton={<InventorySkeleton />}
    >
      <Box paddingHorizontal={16} borderRadius={16} backgroundColor={colors.solidWhite}>
        {avaiableInventoryPositions.map((position) => (
          <PositionRow
            key={position.id}
            position={position}
            editText={position === edited ? editText : undefined}
            hasButtons={position.type !== 'default' && !edited}
            onEdit={() => edit(position)}
            onDelete={() => askToDelete(position)}
            onChangeText={setEditText}
            onSubmitEditing={save}
            onBlur={() => edit(undefined)}
          />
        ))}
        {!edited && (
          <>
            <Separator />
            <Box flexDirection="row" alignItems="center" gap={12}>
              <IconChar iconName="add-circle" style={{ fontSize: 40, color: colors.veniceBlu }} />
              <NameInput
                value={editText}
                placeholder={translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.ADD')}
                placeholderTextColor={isAdding ? colors.fordGray : colors.veniceBlu}
                isBold
                isCounted={isAdding}
                onFocus={() => setIsAdding(true)}
                onBlur={() => setIsAdding(false)}
                onChangeText={setEditText}
                onSubmitEditing={save}
                style={{ fontSize: 20 }}
                testID="new-position"
              />
            </Box>
          </>
        )}
      </Box>
      <Box alignItems="center">
        {isBusy && <Spinner color={colors.veniceBlu} />}
        {isTaken && (
          <Spoken text={translate('REF.SMART_INVENTORY.NAME_TAKEN')}>
            <Typography variant="body_sm_bold" color={colors.red}>
              {translate('REF.SMART_INVENTORY.NAME_TAKEN')}
            </Typography>
          </Spoken>
        )}
      </Box>
    </PageFrame>
  );
}
