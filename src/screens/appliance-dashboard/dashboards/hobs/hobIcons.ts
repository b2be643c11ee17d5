/*
 * Assigns icons to ingredients, programs and cooking zones through fixed maps, each read by a
 * small lookup function. Programs and zones fall back to a default icon, whereas an unknown
 * ingredient gives undefined, which the caller has to handle.
 */
import type { ComponentType } from 'react';
import * as hob from '@/generated/icons/hob';
import {
  Fish,
  ProgramBoil,
  ProgramFry,
  ProgramKeepWarm,
  ProgramMelting,
  ProgramSimmering,
} from '@/generated/icons/kitchen';
import type { IconProps } from '@/media/icons/model/IconData';

type Icon = ComponentType<IconProps>;

/**
 * The names get their common prefix here, so lookups need the full key, such as
 * RECIPES.MAIN_INGREDIENT.FISH; a bare FISH finds nothing.
 */
const ingredientIcons = new Map<string | undefined, Icon>(
  Object.entries({
    VEGETABLES: hob.HobVegetables,
    PASTA: hob.HobPasta,
    CHEESE: hob.HobSoftCheese,
    FISH: Fish,
    CREAM: hob.HobDessert,
    SWEET: hob.HobDessert,
    CHOCOLATE: hob.HobChocolate,
    FRUIT: hob.HobFruit,
    LEGUMES: hob.HobCereals,
    'FLOUR_&_DERIVATIVES': hob.HobCereals,
    CEREALS: hob.HobCereals,
    MEAT: hob.HobMeat,
    EGGS: hob.HobEgg,
  }).map(([name, icon]) => [`RECIPES.MAIN_INGREDIENT.${name}`, icon]),
);

const programIcons = new Map<string | undefined, Icon>([
  ['PROGRAMS.IH.IOT_STANDARD_KEEP_WARM', ProgramKeepWarm],
  ['PROGRAMS.IH.IOT_STANDARD_MELTING', ProgramMelting],
  ['PROGRAMS.IH.IOT_STANDARD_SIMMERING', ProgramSimmering],
  ['PROGRAMS.IH.IOT_STANDARD_BOILING', ProgramBoil],
]);

export const getHobIngredientIcon = (key: string | undefined) => ingredientIcons.get(key);
export const getHobProgramIcon = (programName: string | undefined) => programIcons.get(programName) ?? ProgramFry;

/**
 * The keys are strings here and numbers in bizoneIcons, and a Map doesn't convert between them. As
 * the key type is unknown, the compiler accepts either, so a lookup with the wrong type would
 * silently give the bottom left icon.
 */
const coilIcons = new Map<unknown, Icon>([
  ['2', hob.CoilTopLeft],
  ['3', hob.CoilTopRight],
  ['4', hob.CoilBottomRight],
]);
const bizoneIcons = new Map<unknown, Icon>([
  [2, hob.BizoneTopLeft],
  [3, hob.BizoneTopRight],
  [4, hob.BizoneBottomRight],
]);

export const getCoilIconFromZone = (zone: string) => coilIcons.get(zone) ?? hob.CoilBottomLeft;
export const getCoilIconBizoneFromZone = (zone: number) => bizoneIcons.get(zone) ?? hob.BizoneBottomLeft;
