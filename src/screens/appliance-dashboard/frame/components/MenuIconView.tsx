/*
 * Turns a menu's icon, given as a kit name or as an icon itself, into what `IconMonochrome` draws.
 */
import { IconMonochrome, type IconMonochromeProps } from '@/_shared/design-system/components/icon/IconMonochrome';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { IconMap, type KitIconName } from '@/media/icons/KitIcon';
import type { MenuIcon } from '../model/MenuIcon';

/**
 * Own keys only, so that a string such as 'toString' isn't taken for a name of the kit.
 */
const isOfKit = (icon: MenuIcon): icon is KitIconName => typeof icon === 'string' && Object.hasOwn(IconMap, icon);

export const anyIconOf = (icon: MenuIcon): AnyIcon => (isOfKit(icon) ? IconMap[icon] : icon);

export const MenuIconView = ({ icon, ...look }: { icon: MenuIcon } & Omit<IconMonochromeProps, 'name'>) => (
  <IconMonochrome name={anyIconOf(icon)} {...look} />
);
