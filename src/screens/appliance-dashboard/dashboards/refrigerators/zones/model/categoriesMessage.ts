import { translate } from '@/app/core/translate';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { getDescriptionVisualTarNix } from '../../model/tarNixSuggestions';

/** The toast about the food in a TarNix room. For the pro variant it includes the temperature. */
export function categoriesMessage(chosen: readonly FoodCategory[], proTemperature?: string | number) {
  const categories = getDescriptionVisualTarNix(chosen);
  return proTemperature === undefined
    ? `${translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES')} ${categories}`
    : translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES_TAR_NIX_PRO', { categories, temp: proTemperature });
}
