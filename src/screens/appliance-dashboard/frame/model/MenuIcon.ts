import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type * as kit from '@/generated/icons/kit';

/** An icon of the kit or an everyday sign by its name, or any family's icon itself. */
export type MenuIcon = keyof typeof kit | AnyIcon;
