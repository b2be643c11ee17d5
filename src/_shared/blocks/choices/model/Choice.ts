import type { ReactNode } from 'react';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** One of the things that a person can choose from. */
export interface Choice<Value> {
  /** A string, a number or a boolean: values are compared with `===`. */
  value: Value;
  label: string;
  description?: string;
  icon?: AnyIcon;
  /** A drawing or a swatch, in place of an icon. */
  picture?: ReactNode;
  /** Disables the choice. The text is shown when it's pressed. */
  disabledReason?: string;
}

/** Adds the value, or removes it if it's already in the array. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
