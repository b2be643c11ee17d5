import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../../menus/model/ApplianceMenu';
import type { FamilySettings } from './FamilySettings';

export const settingsOfFamilies = defineLazyPoint<FamilySettings, MenuType>('settingsOfFamilies');

/** A family's settings by their types, as its register.ts brings them: all from one file, which `load` imports. */
export const settingsFor = <const Type extends MenuType>(
  types: readonly Type[],
  load: () => Promise<Record<NoInfer<Type>, FamilySettings>>,
) => types.map((type) => settingsOfFamilies.with({ for: [type], load: async () => (await load())[type] }));
