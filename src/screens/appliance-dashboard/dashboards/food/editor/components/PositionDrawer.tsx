/*
 * Shows one bottom sheet with two faces: a list of positions to choose from, and a form that adds
 * a new one. The drawer copies the request into its own state when it opens, so choosing and
 * switching faces stay inside until a place is confirmed. Both ways of picking end in `confirm`,
 * which closes the sheet and hands the place id to the parent. A created position takes the longer
 * way: its name is remembered, and it is confirmed once the list of positions contains it.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { GlyphMap } from '@/generated/icons/glyphs';
import { placeIdOf } from '../../model/places';
import { getPositionIcon } from '../../places/components/getPositionIcon';
import { isNameTaken, nameOfPosition, POSITION_NAME_LENGTH } from '../../places/model/positionNames';
import { useSmartInventory } from '../../scan/useSmartInventory';
import { getTakesOwnPlaces } from '../../state/inventoryView';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { DrawerType, type DrawerRequest } from '../model/drawers';

const { createSmartInventoryPosition, showSmartInventoryPositionSavedAlert } = smartInventorySlice.actions;

interface PositionDrawerProps {
  macAddress: string;
  request: DrawerRequest;
  isVisible: boolean;
  /** Takes the place that items refer to. */
  onConfirm: (placeId: string) => void;
  onClose: () => void;
}

/** The picker for an inventory's position. A new position is selected as soon as the service has created it. */
export function PositionDrawer({ macAddress, request, isVisible, onConfirm, onClose }: PositionDrawerProps) {
  const dispatch = useAppDispatch();
  const { positions } = useSmartInventory(macAddress);
  const takesOwn = useAppSelector((state) => getTakesOwnPlaces(state, macAddress));
  // The face and the choice change here without the parent knowing, so dismissing the sheet leaves
  // the item as it was.
  const [{ type, selectedValue }, setShown] = useState(request);
  const [text, setText] = useState('');
  const [createdName, setCreatedName] = useState<string>();
  const { submit, isSaving } = useChange();
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Compared while rendering, so a reopened sheet doesn't first paint its former face. On closing,
  // the content is left alone, since the sheet may still be seen.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setShown(request);
  }

  // A position that arrives after the sheet has been closed must not change the item any more,
  // hence the check of `isVisible`. An undefined id means that there is nothing to take yet.
  const confirm = (placeId?: string) => {
    if (!isVisible || placeId === undefined) return;
    onClose();
    onConfirm(placeId);
  };
  // If the service has only confirmed it, the new position comes later.
  const created = positions.find(({ customName }) => createdName && customName === createdName);
  // With `createdName` "Cellar", this stays undefined until the list has a position of exactly
  // that name, then becomes its place id and triggers `confirm`.
  const createdId = created && placeIdOf(created);
  useWhen(createdId, confirm);

  const sheet = { isVisible, onClose };
  if (type === DrawerType.NEW_POSITION) {
    // Spaces around the name are dropped before it is checked and sent, so " Cellar " creates
    // "Cellar" and a text of spaces counts as empty.
    const customName = text.trim();
    // While saving, the list may already contain the new position, and its own name would then be
    // reported as taken.
    const taken = !isSaving && isNameTaken(customName, positions) && translate('REF.SMART_INVENTORY.NAME_TAKEN');
    // A missing name disables the button and gives its reason, but isn't shown as an error under
    // the field; a taken one does both.
    const problem = customName ? taken : translate('REF.SMART_INVENTORY.NEEDS_NAME');
    // Runs after the service has confirmed. It uses the trimmed name of the render that submitted
    // it, which is the name to look for in the list.
    const onCreated = () => {
      dispatch(showSmartInventoryPositionSavedAlert(false));
      setText('');
      setCreatedName(customName);
    };
    // The keyboard's submit key calls this as well and isn't held back by the disabled button, so
    // the problem is checked here again.
    const create = () => !problem && submit(createSmartInventoryPosition({ customName }), onCreated);
    return (
      <BottomSheet.Standard {...sheet} title={translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.ADD')}>
        <TextField
          label={translate('REF.SMART_INVENTORY.NAME')}
          value={text}
          onChange={setText}
          onSubmitEditing={create}
          maxLength={POSITION_NAME_LENGTH}
          helperText={`${text.length}/${POSITION_NAME_LENGTH}`}
          errorMessage={taken || undefined}
          returnKeyType="done"
          autoFocus
        />
        <Box flexDirection="row" alignItems="center" gap={12}>
          <IconButton
            variant="secondary"
            iconMonochromeName={GlyphMap['arrow-left']}
            accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
            onPress={() => setShown({ type: DrawerType.INVENTORY, selectedValue })}
          />
          <Box flex={1}>
            <ActionButton
              label={translate('GLOBALS.GENERAL.ADD')}
              isDisabled={!!problem}
              disabledReason={problem || undefined}
              isLoading={isSaving}
              onPress={create}
              isFullWidth
              testID="create-position"
            />
          </Box>
        </Box>
      </BottomSheet.Standard>
    );
  }

  const title = translate('REF.SMART_INVENTORY.POSITION');
  // The value is the id by which items refer to a place, the same form that `selectedValue` and
  // `onConfirm` use.
  const choices = positions.map((position) => ({
    value: placeIdOf(position),
    label: nameOfPosition(position),
    picture: getPositionIcon(position.type, position.customName, colors.veniceBlu),
  }));
  // A selected id that isn't among the positions counts as no choice, which keeps the confirm
  // button disabled.
  const chosen = choices.find(({ value }) => value === selectedValue)?.value;
  const addButton = {
    label: translate('HUBS.WIDGET.SMART_INVENTORY_POSITION.ADD'),
    // The choice is carried along, so the back button of the other face returns to the list with
    // it still selected.
    onPress: () => setShown({ type: DrawerType.NEW_POSITION, selectedValue }),
  };
  return (
    <BottomSheet.Standard
      {...sheet}
      title={title}
      primaryButton={{
        label: translate('GLOBALS.GENERAL.CONFIRM'),
        isDisabled: chosen === undefined,
        disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
        onPress: () => confirm(chosen),
        testID: 'confirm-option',
      }}
      secondaryButton={takesOwn ? addButton : undefined}
    >
      <OneChoice
        choices={choices}
        value={chosen}
        onChange={(id) => setShown({ type, selectedValue: id })}
        accessibilityLabel={title}
      />
    </BottomSheet.Standard>
  );
}
