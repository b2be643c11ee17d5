/*
 * One choice in a list, with its texts, icon and whether it's disabled; the select sheet hands the
 * whole record to `onSelect`.
 */
import type { AnyIcon } from './AnyIcon';

export interface SelectOption {
  id: string;
  label: string;
  description?: string;
  leftIcon?: AnyIcon;
  disabled?: boolean;
}
