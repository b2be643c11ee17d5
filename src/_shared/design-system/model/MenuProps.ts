import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { MenuItemVariant } from './menuItemVariants';

export interface MenuItem {
  id: string;
  label: string;
  onPress: () => void;
  iconMonochromeName?: IconMonochromeName;
  variant?: MenuItemVariant;
  isDisabled?: boolean;
}

export interface MenuAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}
