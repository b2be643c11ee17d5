import { translate } from '@/app/core/translate';
import type { RecipeFilterState } from './RecipeFilterState';

/** The groups that are chosen from a list of their own. */
export const ModalContent = {
  INGREDIENTS: 'INGREDIENTS',
  OCCASIONS: 'OCCASIONS',
  COUNTRY: 'COUNTRY',
  INTOLERANCES: 'INTOLERANCES',
} as const;
export type ModalContent = keyof typeof ModalContent;

/** `options` names the group in the catalogue. */
export const filterSections = {
  INGREDIENTS: {
    title: 'FILTERS_IH_OV.FILTERS.INGREDIENTS',
    group: 'selectedMainIngredientsSet',
    options: 'mainIngredients',
  },
  OCCASIONS: { title: 'FILTERS_IH_OV.FILTERS.OCCASION', group: 'selectedOccasionsSet', options: 'occasions' },
  COUNTRY: { title: 'FILTERS_IH_OV.FILTERS.COUNTRY', group: 'selectedCountriesSet', options: 'countries' },
  INTOLERANCES: {
    title: 'FILTERS_IH_OV.FILTERS.INTOLERANCES',
    group: 'selectedIntolerancesSet',
    options: 'intolerances',
  },
} as const;

/** An option is a text key or a plain word. */
export const optionLabel = (option: string) =>
  option.includes('.') ? translate(option.trim()) : option.charAt(0).toUpperCase() + option.slice(1);

/** What the cloud offers in a group, without what can't be shown. */
export const usableOptions = (options: unknown): string[] =>
  Array.isArray(options) ? options.filter((option) => typeof option === 'string' && option !== '') : [];

/** The line under a section's title. */
export function chosenText(section: ModalContent, filters: RecipeFilterState) {
  const chosen = section === ModalContent.INGREDIENTS ? [] : [...filters[filterSections[section].group]];
  return chosen.map(optionLabel).join(', ') || translate('FILTERS_IH_OV.FILTERS.ALL');
}
