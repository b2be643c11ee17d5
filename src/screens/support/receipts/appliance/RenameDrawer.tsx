import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

const LONGEST = 18;

interface RenameDrawerProps {
  /** Made up by the app, it's longer than what can be typed, and the field begins empty. */
  name: string;
  /** The action that saves it. */
  rename: (name: string) => Action;
  onClose: () => void;
}

/** Asks for a receipt's name, for as long as it's mounted. */
export function RenameDrawer({ name, rename, onClose }: RenameDrawerProps) {
  const [typed, setTyped] = useState(name.length > LONGEST ? '' : name);
  const title = translate('CVC.VIRTUAL_WALLET.RECEIPT_NAME');
  const { submit, isSaving } = useChange();
  const wanted = typed.trim();
  return (
    <BottomSheet.Standard
      isVisible
      title={title}
      onClose={onClose}
      primaryButton={{
        label: translate('GLOBALS.GENERAL.CONFIRM'),
        isLoading: isSaving,
        onPress: () => (wanted ? submit(rename(wanted), onClose) : onClose()),
        testID: 'confirm-name',
      }}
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
