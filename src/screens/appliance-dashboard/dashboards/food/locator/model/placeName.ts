import { checkTranslationAccuracy, translate } from '@/app/core/translate';

/** The name of a place in the refrigerator, by our word for it or by a text key. Undefined for any other word. */
export function placeName(zone: string | undefined) {
  const key = [`REF.FOOD_LOCATOR.PLACES.${zone}`, String(zone)].find(checkTranslationAccuracy);
  return key && translate(key);
}
