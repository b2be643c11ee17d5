import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { ApplianceMenu, MenuType } from './ApplianceMenu';

/** The menus that the families bring. A type without one has `GenericApplianceMenu`. */
export const applianceMenus = defineLazyPoint<ApplianceMenu, MenuType>('applianceMenus');

/** A family's menus by their types, as its register.ts brings them: all from one file, which `load` imports. */
export const menusFor = <const Type extends MenuType>(
  types: readonly Type[],
  load: () => Promise<Record<NoInfer<Type>, ApplianceMenu>>,
) => types.map((type) => applianceMenus.with({ for: [type], load: async () => (await load())[type] }));
