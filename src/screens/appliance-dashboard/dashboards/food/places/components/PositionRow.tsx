/*
 * Renders one place as an icon, a name and optional buttons. The parent owns the text and decides
 * the mode: with editText the row is an editor that reports typing, submit and blur, and without
 * it the same field component only displays the name.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { nameOfPosition } from '../model/positionNames';
import { getPositionIcon } from './getPositionIcon';
import { NameInput } from './NameInput';

interface PositionRowProps {
  position: SmartInventoryPosition;
  /** The text in the field, if this row is being edited. */
  editText?: string;
  /**
   * False for built-in places, and for every row while one of them is being edited.
   */
  hasButtons: boolean;
  onEdit: () => void;
  onDelete: () => void;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  onBlur: () => void;
}

/**
 * The rest, typing, holds onChangeText, onSubmitEditing and onBlur. The field gets them only while
 * it is edited, so a resting row can't alter the parent's shared text.
 */
export function PositionRow({ position, editText, hasButtons, onEdit, onDelete, ...typing }: PositionRowProps) {
  // Compared with undefined, since an empty text is still being edited. After the user deletes
  // every character, editText is "" and the row has to stay an editor.
  const isEdited = editText !== undefined;
  // The displayed name, which is translated for a built-in place, also serves as the placeholder
  // when the edited text is empty.
  const name = nameOfPosition(position);

  // Changing the key mounts a new field, which is what makes autoFocus take effect when editing
  // starts.
  return (
    <Box flexDirection="row" alignItems="center" gap={12} testID="position">
      {getPositionIcon(position.type, position.customName, colors.blackGrey)}
      <NameInput
        // Another field, as Android doesn't focus one that could only just be read.
        key={String(isEdited)}
        autoFocus={isEdited}
        {...(isEdited && typing)}
        value={editText ?? name}
        placeholder={name}
        placeholderTextColor={colors.fordGray}
        readOnly={!isEdited}
        tabIndex={isEdited ? 0 : -1}
        isBold={isEdited}
        isCounted={isEdited}
        style={!isEdited && styles.resting}
      />
      {hasButtons && (
        <>
          <CustomPressable
            accessibilityLabel={translate('REF.SMART_INVENTORY.RENAME_NAMED', { name })}
            testID="EditName"
            onPress={onEdit}
            style={[styles.button, { backgroundColor: colors.extraLight2 }]}
          >
            <IconMonochrome name={GlyphMap.pencil} color={colors.veniceBlu} />
          </CustomPressable>
          <CustomPressable
            accessibilityLabel={translate('REF.SMART_INVENTORY.DELETE_NAMED', { name })}
            onPress={onDelete}
            style={[styles.button, { backgroundColor: colors.lightRed2 }]}
          >
            <IconMonochrome name="icon.cross.delete" color={colors.red} />
          </CustomPressable>
        </>
      )}
    </Box>
  );
}

/**
 * The resting style lets touches pass through the field, and its tabIndex of -1 keeps it out of
 * the keyboard order.
 */
const styles = StyleSheet.create({
  resting: { pointerEvents: 'none' },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
