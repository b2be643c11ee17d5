import type { ReactElement } from 'react';
import * as icons from '@/generated/icons/named';

export type NamedIcon = keyof typeof icons;

/** The icons that older screens call by short names, drawn as wide and in the colour asked for. */
export const getIconList = (width?: number, color?: string, opacity = 1) =>
  Object.fromEntries(
    Object.entries(icons).map(([name, Icon]) => [name, <Icon key={name} {...{ width, color, opacity }} />]),
  ) as Record<NamedIcon, ReactElement>;
