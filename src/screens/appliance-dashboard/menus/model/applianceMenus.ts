import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { ApplianceMenu, MenuType } from './ApplianceMenu';

/** Menus by type. Types without an entry use `GenericApplianceMenu`. */
export const applianceMenus = defineLazyPoint<ApplianceMenu, MenuType>('applianceMenus');

/** Helper for `brings` in a register.ts: registers the menus of several types from one file, which `load` imports. */
export const menusFor = <const Type extends MenuType>(
  types: readonly Type[],
  load: () => Promise<Record<NoInfer<Type>, ApplianceMenu>>,
) => types.map((type) => applianceMenus.with({ for: [type], load: async () => (await load())[type] }));
