/*
 * Edits a number through a text field. What is typed is turned into a number at once and reported
 * to the parent, while the text itself is kept beside it for display. Leaving the field drops the
 * text, so the formatted quantity takes over.
 */
import { useState } from 'react';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { quantityOfText } from '../model/fields';
import { FormInput } from './FormInput';

interface QuantityInputProps {
  quantity?: number;
  isFocused: boolean;
  onFocus: () => void;
  onBlur: () => void;
  onChange: (quantity: number) => void;
}

/** The typed text stays until the field is left, as "0," may become "0,5". */
export function QuantityInput({ quantity = 0, isFocused, onFocus, onBlur, onChange }: QuantityInputProps) {
  const [typed, setTyped] = useState<string>();
  // Typing "0,5" reports 0.5, which comes back as `quantity`, so the text is kept. If the quantity
  // is set to 2 from elsewhere, the two differ and the field shows 2. Zero without typed text
  // shows as empty.
  const isCurrent = typed !== undefined && quantityOfText(typed) === quantity;
  return (
    <FormInput
      label={translate('GLOBALS.GENERAL.QUANTITY')}
      isFocused={isFocused}
      value={isCurrent ? typed : quantity > 0 ? numberText(quantity, 3) : ''}
      onChangeText={(text) => {
        setTyped(text);
        onChange(quantityOfText(text));
      }}
      onFocus={onFocus}
      onBlur={() => {
        setTyped(undefined);
        onBlur();
      }}
      keyboardType="decimal-pad"
      maxLength={5}
      selectTextOnFocus
      testID="item-quantity"
    />
  );
}
