import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { placed } from '@/media/appliances/model/pen';
import { crockery, type CrockeryName } from '../drawings/crockery';
import { DishPlacerCategories } from '../model/dishPlacer';

const ofCategory: Record<string, CrockeryName | undefined> = {
  [DishPlacerCategories.COOKING]: 'SAUCEPAN',
  [DishPlacerCategories.COURSE]: 'SALAD_BOWL',
  [DishPlacerCategories.DISHES]: 'DINNER_PLATE',
  [DishPlacerCategories.GLASSES]: 'WINE_GLASS',
  [DishPlacerCategories.ACCESSORIES]: 'CUTLERY',
  [DishPlacerCategories.PREPARATION]: 'MIXING_BOWL',
};

export const isCrockery = (name: string): name is CrockeryName => Object.hasOwn(crockery, name);

/**
 * The drawing of a category or an item, by the cloud's name. An unknown item gets the drawing of its category, or else
 * a plate.
 */
export function CrockeryDrawing({ name, category, size }: { name: string; category?: string; size: number }) {
  const own = name.slice(name.lastIndexOf('.') + 1);
  const shown = isCrockery(own) ? own : (ofCategory[name] ?? ofCategory[category ?? ''] ?? 'DINNER_PLATE');
  return (
    <ApplianceDrawing type={undefined} drawing={placed({ x: 60, y: 60, scale: 1.8 }, crockery[shown])} size={size} />
  );
}
