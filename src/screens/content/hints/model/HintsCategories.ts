import { members } from '@/appliances/model/phases/members';

/** The codes of the categories that the app treats apart. The cloud has more. */
export const HintsCategories = members(
  'ACCESSORIES_MW',
  'COOKING_MODES_MW',
  'COOKING_TIPS_MW',
  'FOODS_MW',
  'USEFUL_TIPS_MW',
  'USEFULL_TIPS_PELVA_MW',
  'FOODS_MW_PELVA',
  'MW_HOW_TO_USE',
  'MW_USAGE_TIPS',
  'MW_CLEANING_AND_MAINTENANCE',
  'COOKING_SUGGESTIONS',
  'PRESERVATION',
  'REF_MAINTENANCE',
  'TECHNOLOGIES',
  'FRIDGE_TECH',
  'SUPERFOOD_REF',
  'AVOID_WASTE',
  'MAINTENANCE',
  'MASTER_OF_ICE',
  'MAINTENANCE_RVC',
  'STAINS_GUIDE_DW',
  'HOW_TO_USE_ZETH',
);
