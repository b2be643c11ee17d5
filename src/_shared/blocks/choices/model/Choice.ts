import type { ReactNode } from 'react';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** One of the things that a person can choose from. */
export interface Choice<Value> {
  /** A text, a number or a flag: values are compared as they are. */
  value: Value;
  label: string;
  description?: string;
  icon?: AnyIcon;
  /** A drawing or a swatch, in place of an icon. */
  picture?: ReactNode;
  /** It can't be chosen, and says this when it's pressed. */
  disabledReason?: string;
}

/** The values with this one, or without it when it was among them. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
