import { translate } from '@/app/core/translate';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { getDescriptionVisualTarNix } from '../../model/tarNixSuggestions';

/** What the toast says of a TarNix room's food. The pro variant adds the degrees. */
export function categoriesMessage(chosen: readonly FoodCategory[], proTemperature?: string | number) {
  const categories = getDescriptionVisualTarNix(chosen);
  return proTemperature === undefined
    ? `${translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES')} ${categories}`
    : translate('REF.VISUAL_TAR_NIX.MESSAGE_SELECTED_CATEGORIES_TAR_NIX_PRO', { categories, temp: proTemperature });
}
