import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../../menus/model/ApplianceMenu';
import type { FamilySettings } from './FamilySettings';

export const settingsOfFamilies = defineLazyPoint<FamilySettings, MenuType>('settingsOfFamilies');

/** Helper for `brings` in a register.ts: registers several types' settings from one file, which `load` imports. */
export const settingsFor = <const Type extends MenuType>(
  types: readonly Type[],
  load: () => Promise<Record<NoInfer<Type>, FamilySettings>>,
) => types.map((type) => settingsOfFamilies.with({ for: [type], load: async () => (await load())[type] }));
