import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

const LONGEST = 18;

interface RenameDrawerProps {
  /** Made up by the app, it's longer than what can be typed, and the field begins empty. */
  name: string;
  onRename: (name: string) => void;
  onClose: () => void;
}

/** Asks for a receipt's name, for as long as it's mounted. */
export function RenameDrawer({ name, onRename, onClose }: RenameDrawerProps) {
  const [typed, setTyped] = useState(name.length > LONGEST ? '' : name);
  const title = translate('CVC.VIRTUAL_WALLET.RECEIPT_NAME');
  function confirm() {
    if (typed.trim()) onRename(typed.trim());
    onClose();
  }
  return (
    <BottomSheet.Standard
      isVisible
      title={title}
      onClose={onClose}
      primaryButton={{ label: translate('GLOBALS.GENERAL.CONFIRM'), onPress: confirm, testID: 'confirm-name' }}
    >
      <TextField
        label={title}
        value={typed}
        placeholder={name}
        maxLength={LONGEST}
        multiline
        autoFocus
        helperText={`${typed.length}/${LONGEST}`}
        onChange={setTyped}
        testID="Edit"
      />
    </BottomSheet.Standard>
  );
}
