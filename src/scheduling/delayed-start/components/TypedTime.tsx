import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { nextTimeOfDay } from '../../model/firings';
import { handleBlurValidation } from '../model/handleBlurValidation';

interface Props {
  text: string;
  /** Called without a time as long as the text isn't one. */
  onType: (text: string, time?: number) => void;
  /** The earliest time that can be chosen, and the step in minutes. */
  earliest: number;
  step: number;
}

/** Inserts the colon, as the number keypad has none: "0730" and "730" are half past seven. */
const withColon = (text: string) => text.replace(/^[3-9](?=\d)/, '0$&').replace(/^(\d\d)(\d)/, '$1:$2');

/** "7" and "7:00" are seven o'clock. */
const asTime = (text: string) =>
  /^\d\d?$/.test(text) ? `${text.padStart(2, '0')}:00` : text.replace(/^(\d):/, '0$1:');

/** A text field as a shortcut for the wheel, which moves as soon as the text is a time. */
export function TypedTime({ text, onType, earliest, step }: Props) {
  const [isWrong, setIsWrong] = useState(false);
  const check = (typed: string) => handleBlurValidation(earliest, step)(asTime(typed));

  function type(typed: string) {
    const checked = check(withColon(typed));
    setIsWrong(false);
    onType(withColon(typed), checked.isValid ? nextTimeOfDay(checked.value, new Date(earliest)).getTime() : undefined);
  }

  return (
    <TextField
      label={translate('DELAYED_START.TYPE_A_TIME')}
      value={text}
      onChange={type}
      onBlurAction={() => (check(text).isValid ? onType('') : setIsWrong(true))}
      errorMessage={isWrong && text ? translate('DELAYED_START.NO_TIME') : undefined}
      helperText={translate('DELAYED_START.NEAREST')}
      keyboardType="number-pad"
      maxLength={5}
      testID="typed-time"
    />
  );
}
