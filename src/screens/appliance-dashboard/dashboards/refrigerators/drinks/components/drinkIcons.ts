/*
 * Maps the values of the drink options to icons, so that drinks, containers and technologies share
 * one lookup.
 */
import * as icons from '@/generated/icons/drinks';

export type DrinkIcon = typeof icons.DrinkBeer;

/**
 * Keys must match the values exactly, including case. Other names get the icon of the plastic
 * bottle, so a new value still shows something.
 */
const byName: Record<string, DrinkIcon | undefined> = {
  BEER: icons.DrinkBeer,
  SOFT_DRINK: icons.DrinkSoft,
  WHITE_WINE: icons.DrinkWhiteWine,
  SPARKLING_WINE: icons.DrinkSparkling,
  RED_WINE: icons.DrinkRedWine,
  WATER: icons.DrinkWater,
  CAN: icons.ContainerCan,
  GLASS_BOTTLE: icons.ContainerGlass,
  PLASTIC_BOTTLE: icons.ContainerPlastic,
  tnf: icons.CoolingNoFrost,
  st: icons.CoolingStatic,
  ff: icons.CoolingFrostFree,
  lf: icons.CoolingLowFrost,
};

/** The icon of a drink, a container or a cooling technology. */
export const drinkIcon = (name: string | number) => byName[name] ?? icons.ContainerPlastic;
