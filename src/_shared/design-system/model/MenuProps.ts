/*
 * Describes a menu's entries as data with their own press handlers, and an anchor as a rectangle.
 */
import type { AnyIcon } from './AnyIcon';
import type { MenuItemVariant } from './menuItemVariants';

export interface MenuItem {
  id: string;
  label: string;
  onPress: () => void;
  iconMonochromeName?: AnyIcon;
  variant?: MenuItemVariant;
  isDisabled?: boolean;
}

export interface MenuAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}
