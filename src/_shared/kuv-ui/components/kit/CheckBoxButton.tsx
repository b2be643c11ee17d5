import { memo } from 'react';
import { KitChoice, type KitChoiceProps } from './KitChoice';

/** The checkbox of the small kit, without a label of its own. */
export const CheckBoxButton = memo(function CheckBoxButton(props: KitChoiceProps) {
  return <KitChoice {...props} kind="CheckBox" />;
});

CheckBoxButton.displayName = 'CheckBoxButton';
