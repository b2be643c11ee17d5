import type { ReactElement } from 'react';
import * as icons from '@/generated/icons/named';

export type NamedIcon = keyof typeof icons;

/** The icons that older screens use by short names, as elements of the given width and colour. */
export const getIconList = (width?: number, color?: string, opacity = 1) =>
  Object.fromEntries(
    Object.entries(icons).map(([name, Icon]) => [name, <Icon key={name} {...{ width, color, opacity }} />]),
  ) as Record<NamedIcon, ReactElement>;
