/*
 * Takes a typed barcode, checks it with `productCode` and reports the normalised code. The sheet's
 * visibility belongs to the caller, while the text and the error flag are kept here.
 */
import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { productCode } from '../model/productCode';

interface TypeCodeSheetProps {
  isVisible: boolean;
  onCode: (eanCode: string) => void;
  onClose: () => void;
}

/** Manual input of a barcode, for unreadable codes and devices without a camera. */
export function TypeCodeSheet({ isVisible, onCode, onClose }: TypeCodeSheetProps) {
  const [text, setText] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const submit = () => {
    // The confirm button and the keyboard's submit key both end here, so a second submit while the
    // sheet is closing must not report again.
    if (!isVisible) return;
    const code = productCode(text);
    // The text stays in the field for correction. For example, 2000000000016 fails because its
    // weighted sum is 11.
    if (!code) return setIsWrong(true);
    // Only an accepted code empties the field; closing the sheet otherwise leaves the text in the
    // state. The sheet is closed before the code is reported.
    setText('');
    onClose();
    onCode(code);
  };
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      onClose={onClose}
      title={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.TYPE_CODE')}
      primaryButton={{ label: translate('GLOBALS.GENERAL.CONFIRM'), onPress: submit }}
    >
      <TextField
        label={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.CODE')}
        value={text}
        onChange={(typed) => {
          setText(typed);
          // The error refers to the submitted text, so it goes at the first edit.
          setIsWrong(false);
        }}
        onSubmitEditing={submit}
        errorMessage={isWrong ? translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.WRONG_CODE') : undefined}
        keyboardType="number-pad"
        // Of a long code only a digit is corrected.
        selectTextOnFocus={false}
        maxLength={16}
        autoFocus
        testID="typed-code"
      />
    </BottomSheet.Standard>
  );
}
