/*
 * Shows a receipt's name as a row to press, and swaps it for a text field until that loses the
 * focus. The name belongs to the caller: edits go out through onChange and come back as the prop,
 * while only the switch between the two views is kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

const LONGEST = 60;

/** A receipt's name, and the pencil that turns it into a field. */
export function ReceiptName({ name = '', onChange }: { name?: string; onChange: (name: string) => void }) {
  const [isEditing, setIsEditing] = useState(false);
  // A cleared name is an empty string, which `??` would let through as a blank row.
  const shown = name || translate('CVC.VIRTUAL_WALLET.MY_RECEIPT');
  if (isEditing) {
    // The default name is only the placeholder, so a receipt without a name starts with an empty
    // field.
    return (
      <TextField
        label={translate('CVC.VIRTUAL_WALLET.RECEIPT_NAME')}
        value={name}
        placeholder={shown}
        maxLength={LONGEST}
        autoFocus
        returnKeyType="done"
        onChange={onChange}
        onBlurAction={() => setIsEditing(false)}
        testID="receipt-name"
      />
    );
  }
  return (
    <CustomPressable
      accessibilityHint={translate('CVC.VIRTUAL_WALLET.RECEIPT_NAME')}
      onPress={() => setIsEditing(true)}
      style={styles.row}
      testID="edit-name"
    >
      <Typography variant="title_md" style={styles.name}>
        {shown}
      </Typography>
      <IconMonochrome name="icon.common.edit" colorKey="kuv_sem_color_accent_primary" />
    </CustomPressable>
  );
}

/**
 * The name may shrink, so a long one doesn't push the pencil out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  name: { flexShrink: 1 },
});
