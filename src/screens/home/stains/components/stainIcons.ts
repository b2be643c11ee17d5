/*
 * Assigns an icon to each known stain name from the service. Other names give undefined, and the
 * question screen then falls back to a general icon.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import * as icons from '@/generated/icons/widgetPages';

export const stainIcons: Record<string, AnyIcon | undefined> = {
  COFFEE: icons.StainCoffee,
  WINE: icons.StainWine,
  FRUIT: icons.StainFruit,
  SAUCE: icons.StainSauce,
  CHOCOLATE: icons.StainChocolate,
  OIL: icons.StainOil,
  GRASS: icons.StainGrass,
  MUD: icons.StainMud,
  BLOOD: icons.StainBlood,
  SWEAT: icons.StainSweat,
  MAKE_UP: icons.StainMakeUp,
  INK: icons.StainInk,
};
