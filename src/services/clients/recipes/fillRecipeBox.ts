/*
 * Fills a person's recipe box with sample data through the box's own methods. Favourites, history
 * and own recipes are stored once, personal durations once per oven. The order of the lists
 * matters, because the box puts each new favourite or cooking in front of the earlier ones.
 */
import { guidedDishOf } from '../guided/guidedDishOf';
import type { OwnRecipeDraft } from '../../model/records/Recipe';
import { entryOf } from './cookbook';
import { readMethod } from './model/readRecipe';
import type { RecipeBox } from './model/RecipeBox';

/**
 * The last one added comes first in the box, so '100#OV' heads the list.
 */
const FAVOURITES = ['43#MW', '51#TO', '15#IH', '12#IH', '23#OV', '2#OV', '100#OV'];
/** The oldest first. */
const COOKED = ['52#TO', '42#MW', '60#IH', '13#IH', '24#OV', '9#OV', '01#OV'];
/**
 * Minutes that differ from the recipe's own time, which is stored beside them as the default.
 */
const PERSONAL_MINUTES = { '2#OV': 40, '24#OV': 22 };

const ownRecipes: readonly OwnRecipeDraft[] = [
  {
    applianceType: 'OV',
    recipeName: 'Saturday rolls',
    steps: [
      {
        cookingProgram: 'PROGRAMS.OV.PROVING',
        prCode: '14',
        prPosition: '14',
        temperature: 38,
        duration: 45,
        preheatStatus: '0',
        probe: 0,
      },
      {
        cookingProgram: 'PROGRAMS.OV.BREAD',
        prCode: '7',
        prPosition: '7',
        temperature: 220,
        duration: 20,
        preheatStatus: '0',
        probe: 0,
        note: 'Brush them with water first.',
      },
    ],
  },
  {
    applianceType: 'IH',
    recipeName: 'Fluffy rice',
    steps: [
      { power: 8, duration: 4, probe: 0, note: 'One cup of rice, one and a half of water.' },
      { power: 2, duration: 12, probe: 0, note: 'Leave the lid on.' },
    ],
  },
];

/**
 * The keys are ids of guided dishes, not of cookbook recipes, so these durations go into the
 * category 'programs'.
 */
const GUIDED_MINUTES = { BAKING_CAKE: 50, ROASTING_VEGETABLES: 42 };

/** Adds sample favourites, a history and own recipes. */
export function fillRecipeBox(box: RecipeBox, ovens: readonly string[]) {
  for (const id of FAVOURITES) box.setFavourite(id, true);
  // The seven entries are two days apart: '52#TO' was cooked 14 days ago, '01#OV' 2 days ago. The
  // appliance type is the part of the id after '#'.
  COOKED.forEach((id, index) =>
    box.noteCooking({ applianceType: id.replace(/.*#/, ''), id }, 2 * (COOKED.length - index)),
  );
  for (const recipe of ownRecipes) box.keepOwnRecipe(recipe);
  for (const [id, duration] of Object.entries(PERSONAL_MINUTES)) {
    const entry = entryOf(id);
    // Without a cookbook entry there is no title or default time to store, so the id is skipped.
    if (!entry) continue;
    const { title, image } = entry.summary;
    const defaultDuration = Number(readMethod(entry).cookingTime);
    for (const oven of ovens) box.durationsOf(oven, 'recipes').set(id, { id, title, image, duration, defaultDuration });
  }
  for (const [id, duration] of Object.entries(GUIDED_MINUTES)) {
    // If the dish or its time is missing, the personal duration also serves as the default.
    const { title, image, cookingTime: defaultDuration = duration } = guidedDishOf(id) ?? {};
    for (const oven of ovens)
      box.durationsOf(oven, 'programs').set(id, { id, title, image, duration, defaultDuration });
  }
}
