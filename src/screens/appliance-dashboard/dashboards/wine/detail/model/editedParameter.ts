import type { WineBottle } from '@/services/model/records/wineRecords';
import type { VWCParameterToEdit } from './VWCParameterToEdit';
import { isVintage, priceToType, typedNumber } from './wineNumbers';

interface ParameterField {
  read: (wine: WineBottle) => string;
  write: (text: string) => Partial<WineBottle>;
  /** The text key of what is wrong with the text. */
  problemOf?: (text: string) => string | undefined;
}

/** How single values of a wine are converted to and from the text field. */
export const parameterFields: Readonly<Record<VWCParameterToEdit, ParameterField>> = {
  PRICE: { read: ({ price }) => priceToType(price), write: (text) => ({ price: typedNumber(text) }) },
  VINTAGE: {
    read: ({ year }) => year?.toString() ?? '',
    write: (text) => ({ year: typedNumber(text) }),
    problemOf: (text) => (isVintage(text) ? undefined : 'WC.ADD_BOTTLE.YEAR_WRONG'),
  },
  COMMENT: { read: ({ comment = '' }) => comment, write: (text) => ({ comment: text.trim() }) },
  POSITION: { read: ({ position = '' }) => position, write: (position) => ({ position }) },
};
