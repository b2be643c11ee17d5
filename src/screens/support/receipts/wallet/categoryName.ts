import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { OTHER_RECEIPTS } from '@/services/model/records/Receipt';

/** As a heading. What people have typed keeps its letters but for the first. */
export const categoryName = (category: string) =>
  category === OTHER_RECEIPTS ? translate('RECEIPTS.OTHER') : capitalizeFirstLetter(category);

/** The category that people see under this name already, or a new one. */
export const sameCategory = (name: string, categories: readonly string[]) =>
  [...categories, OTHER_RECEIPTS].find((known) => categoryName(known).toLowerCase() === name.toLowerCase()) ?? name;
