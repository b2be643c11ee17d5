/*
 * Decides by brand which categories a microwave shows, with one table for connected appliances and
 * one for those with contents only. The exported functions look up the brand's test and apply it
 * to the code; a brand without a test gets nothing from the tables.
 */
import { Brand } from '@/appliances/model/Brand';
import { HintsCategories as Category } from './HintsCategories';

type Code = string | undefined;

/**
 * A longer code passes too: "MORE_FOODS_MW" contains "FOODS_MW". Without a code the result is
 * false.
 */
const contains = (code: Code, ...categories: string[]) => categories.some((category) => code?.includes(category));
/** One brand's codes are tested the other way round. */
const isPartOf = (code: Code, ...categories: string[]) =>
  code !== undefined && categories.some((category) => category.includes(code));

const ofPelva = [Category.USEFULL_TIPS_PELVA_MW, Category.FOODS_MW_PELVA];
const general = [Category.FOODS_MW, Category.USEFUL_TIPS_MW];
const equipment = [Category.ACCESSORIES_MW, Category.COOKING_MODES_MW];

const connected: Partial<Record<Brand, (code: Code) => boolean>> = {
  [Brand.mordan]: (code) => !contains(code, Category.COOKING_TIPS_MW) && contains(code, ...equipment, ...general),
  [Brand.pelva]: (code) => isPartOf(code, ...ofPelva),
  [Brand.tresk]: (code) => contains(code, Category.COOKING_SUGGESTIONS),
};

const contentsOnly: typeof connected = {
  [Brand.mordan]: (code) => contains(code, ...general),
  [Brand.pelva]: (code) =>
    isPartOf(code, ...ofPelva, Category.MW_HOW_TO_USE, Category.MW_USAGE_TIPS, Category.MW_CLEANING_AND_MAINTENANCE),
  [Brand.tresk]: (code) => contains(code, Category.COOKING_SUGGESTIONS, ...general),
};

export const fitsMicrowave = (code: Code, brand?: Brand) => Boolean(brand && connected[brand]?.(code));

/**
 * Equipment and cooking tips pass for any brand, even a missing one; the table can only add to
 * them.
 */
export const fitsContentsOnlyMicrowave = (code: Code, brand?: Brand) =>
  contains(code, ...equipment, Category.COOKING_TIPS_MW) || Boolean(brand && contentsOnly[brand]?.(code));
