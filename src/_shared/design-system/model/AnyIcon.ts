import type { ComponentType } from 'react';
import type { IconProps } from '@/media/icons/model/IconData';
import type { IconDrawing } from '@/media/icons/model/IconDrawing';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

/** The name of a common icon, or an icon of any family itself, as imported from `@/generated/icons`. */
export type AnyIcon = IconMonochromeName | IconDrawing | ComponentType<IconProps>;
