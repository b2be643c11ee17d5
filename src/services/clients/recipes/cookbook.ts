/*
 * Joins the recipe tables into one cookbook, with a separate entry for each appliance type of a
 * row. Lookup by id also knows the oven recipes under their second id, while listing by type uses
 * the cookbook alone, so that no oven recipe is listed twice.
 */
import { catalogueIdOf } from '../../model/records/ovenCamera';
import { chilledDishes } from './book/chilledDishes';
import { hobDishes } from './book/hobDishes';
import { microwaveDishes } from './book/microwaveDishes';
import { ovenBaking } from './book/ovenBaking';
import { ovenDishes } from './book/ovenDishes';
import { smallApplianceDishes } from './book/smallApplianceDishes';
import { readEntry } from './model/readRecipe';

const rows = [ovenDishes, ovenBaking, hobDishes, microwaveDishes, smallApplianceDishes, chilledDishes].flat();

/** All recipes of the demo and the local cloud. */
export const cookbook = rows.flatMap((row) => row.types.map((type) => readEntry(row, type)));

/** Recipes for ovens have a second id, which the camera uses. */
const recognised = cookbook
  .filter(({ type }) => type === 'OV')
  .map((entry) => ({ ...entry, summary: { ...entry.summary, idRef: `${catalogueIdOf(entry.row.number)}#OV` } }));
const entries = [...cookbook, ...recognised];

/**
 * Returns undefined for an unknown or missing id.
 */
export const entryOf = (id: string | undefined) => entries.find(({ summary }) => summary.idRef === id);

export const entriesFor = (applianceType: string | undefined) => cookbook.filter(({ type }) => type === applianceType);
