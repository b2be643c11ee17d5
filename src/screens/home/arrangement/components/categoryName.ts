/*
 * Turns a category key into the text to show: a translation for the keys listed here, otherwise
 * the key itself split into words.
 */
import { translate } from '@/app/core/translate';
import { stringUtils } from '@/app/frame/utils/model/valueUtils';

const keys: Readonly<Record<string, string | undefined>> = {
  all: 'GLOBALS.GENERAL.ALL',
  cooking: 'HUBS.WIDGETS.CATEGORY.COOKING',
  food: 'HUBS.WIDGETS.CATEGORY.FOOD',
  homeCare: 'HUBS.WIDGETS.CATEGORY.HOME_CARE',
  laundry: 'HUBS.WIDGETS.CATEGORY.LAUNDRY',
  wellness: 'HUBS.WIDGETS.CATEGORY.WELLNESS',
};

/** A category unknown to this app version is shown untranslated. */
export function categoryName(category: string) {
  // `petCare` isn't listed, so it becomes `pet Care` before it's capitalized.
  const key = keys[category];
  return key ? translate(key) : stringUtils(category.replace(/[A-Z]/g, ' $&')).capitalize();
}
