import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { OTHER_RECEIPTS } from '@/services/model/records/Receipt';

/** The categories that every account begins with. */
const known = new Map([
  ['Appliances', 'RECEIPTS.CATEGORY.APPLIANCES'],
  ['Electronics', 'RECEIPTS.CATEGORY.ELECTRONICS'],
  ['Furniture', 'RECEIPTS.CATEGORY.FURNITURE'],
  ['Kitchen', 'RECEIPTS.CATEGORY.KITCHEN'],
  [OTHER_RECEIPTS, 'RECEIPTS.OTHER'],
]);

export const isUsualCategory = (category: string) => known.has(category);

/** As a heading. What people have typed keeps its letters but for the first. */
export function categoryName(category: string) {
  const key = known.get(category);
  return key ? translate(key) : capitalizeFirstLetter(category);
}

/** The category that people see under this name already, or a new one. */
export const sameCategory = (name: string, categories: readonly string[]) =>
  [...categories, OTHER_RECEIPTS].find((each) => categoryName(each).toLowerCase() === name.toLowerCase()) ?? name;
