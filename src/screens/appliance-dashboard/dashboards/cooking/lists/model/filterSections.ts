import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { members } from '@/appliances/model/phases/members';
import type { RecipeFilterState } from './RecipeFilterState';

/** The filter groups that open their own list. */
export const ModalContent = members('INGREDIENTS', 'OCCASIONS', 'COUNTRY', 'INTOLERANCES');
export type ModalContent = keyof typeof ModalContent;

/** `options` is the group's key in the catalogue. */
export const filterSections = {
  INGREDIENTS: {
    title: 'FILTERS_IH_OV.FILTERS.INGREDIENTS',
    search: 'FILTERS_IH_OV.FILTERS.SEARCH_INGREDIENTS',
    group: 'selectedMainIngredientsSet',
    options: 'mainIngredients',
  },
  OCCASIONS: {
    title: 'FILTERS_IH_OV.FILTERS.OCCASION',
    search: 'FILTERS_IH_OV.FILTERS.SEARCH_OCCASIONS',
    group: 'selectedOccasionsSet',
    options: 'occasions',
  },
  COUNTRY: {
    title: 'FILTERS_IH_OV.FILTERS.COUNTRY',
    search: 'FILTERS_IH_OV.FILTERS.SEARCH_COUNTRY',
    group: 'selectedCountriesSet',
    options: 'countries',
  },
  INTOLERANCES: {
    title: 'FILTERS_IH_OV.FILTERS.INTOLERANCES',
    search: 'FILTERS_IH_OV.FILTERS.SEARCH',
    group: 'selectedIntolerancesSet',
    options: 'intolerances',
  },
} as const;

/** An option is a text key or plain text. */
export const optionLabel = (option: string) =>
  option.includes('.') ? translate(option.trim()) : capitalizeFirstLetter(option);

/** The valid options in the cloud's response. */
export const usableOptions = (options: unknown): string[] =>
  Array.isArray(options) ? options.filter((option) => typeof option === 'string' && option !== '') : [];

/** The selected options, as the text below a section's title. */
export const chosenText = (section: ModalContent, filters: RecipeFilterState) =>
  [...filters[filterSections[section].group]].map(optionLabel).join(', ') || translate('FILTERS_IH_OV.FILTERS.ALL');
