import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { nextTimeOfDay } from '../../model/firings';
import { handleBlurValidation } from '../model/handleBlurValidation';

interface Props {
  /** The earliest time that can be chosen, and the step in minutes. */
  earliest: number;
  step: number;
  onChoose: (time: number) => void;
  /** Tells whether the text isn't a time, so that no other one is taken instead. */
  onUnfinishedChange: (isUnfinished: boolean) => void;
}

/** Inserts the colon, as the number keypad has none: "0730" and "730" are half past seven. */
const withColon = (text: string) => text.replace(/^([3-9]|2(?=[4-9]))(?=\d)/, '0$1').replace(/^(\d\d)(\d)/, '$1:$2');

/** "7" and "7:00" are seven o'clock. */
const asTime = (text: string) =>
  /^\d\d?$/.test(text) ? `${text.padStart(2, '0')}:00` : text.replace(/^(\d):/, '0$1:');

/** A text field as a shortcut for the wheel, which moves as soon as the text is a time. */
export function TypedTime({ earliest, step, onChoose, onUnfinishedChange }: Props) {
  const [text, setText] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const check = (typed: string) => handleBlurValidation(earliest, step)(asTime(typed));

  function type(typed: string) {
    const checked = check(withColon(typed));
    setText(withColon(typed));
    setIsWrong(false);
    onUnfinishedChange(typed !== '' && !checked.isValid);
    if (checked.isValid) onChoose(nextTimeOfDay(checked.value, new Date(earliest)).getTime());
  }

  return (
    <TextField
      label={translate('DELAYED_START.TYPE_A_TIME')}
      value={text}
      onChange={type}
      onBlurAction={() => (check(text).isValid ? setText('') : setIsWrong(text !== ''))}
      errorMessage={isWrong ? translate('DELAYED_START.NO_TIME') : undefined}
      helperText={translate('DELAYED_START.NEAREST')}
      keyboardType="number-pad"
      maxLength={5}
      testID="typed-time"
    />
  );
}
