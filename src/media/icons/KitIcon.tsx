import type { ComponentType } from 'react';
import { logger } from '@/app/core/logger';
import * as icons from '@/generated/icons/kit';
import type { KitIconProps } from './createKitIcon';

/** The kit's icons by the names that screens keep in their data. */
export const IconMap: Readonly<Record<KitIconName, ComponentType<KitIconProps>>> = icons;

export type KitIconName = keyof typeof icons;

const unknown = new Set<string>();

/** Renders an icon by its name. An unknown name renders nothing and is logged once. */
export function KitIcon({ name, ...props }: KitIconProps & { name: KitIconName }) {
  const Icon = Object.hasOwn(IconMap, name) ? IconMap[name] : undefined;
  if (Icon) return <Icon {...props} />;
  if (!unknown.has(name)) logger.warn(`There is no icon "${name}"`);
  unknown.add(name);
  return null;
}
