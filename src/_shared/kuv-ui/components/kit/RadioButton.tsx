import { memo } from 'react';
import { KitChoice, type KitChoiceProps } from './KitChoice';

/** The radio button of the small kit, without a label of its own. */
export const RadioButton = memo(function RadioButton(props: KitChoiceProps) {
  return <KitChoice {...props} kind="Radio" />;
});

RadioButton.displayName = 'RadioButton';
