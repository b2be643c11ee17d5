import type { ComponentType } from 'react';
import type { IconProps } from '@/media/icons/model/IconData';
import type { IconDrawing } from '@/media/icons/model/IconDrawing';

/** From the name of an icon to what draws it. */
export type IconMap = Readonly<Record<string, IconDrawing | ComponentType<IconProps>>>;
