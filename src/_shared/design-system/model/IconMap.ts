import type { ComponentType } from 'react';
import type { IconProps } from '@/media/icons/model/IconData';
import type { IconDrawing } from '@/media/icons/model/IconDrawing';

/** Maps icon names to their drawings or components. */
export type IconMap = Readonly<Record<string, IconDrawing | ComponentType<IconProps>>>;
