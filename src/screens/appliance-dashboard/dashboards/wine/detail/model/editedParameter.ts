import type { WineBottle } from '@/services/model/records/wineRecords';
import type { VWCParameterToEdit } from './VWCParameterToEdit';
import { isVintage, typedNumber } from './wineNumbers';

interface ParameterField {
  read: (wine: WineBottle) => string;
  write: (text: string) => Partial<WineBottle>;
  /** The key of what is wrong with a text. */
  problemOf?: (text: string) => string | undefined;
}

/** The values of a wine that are changed one at a time, as texts. */
export const parameterFields: Readonly<Record<VWCParameterToEdit, ParameterField>> = {
  PRICE: { read: ({ price }) => price?.toString() ?? '', write: (text) => ({ price: typedNumber(text) }) },
  VINTAGE: {
    read: ({ year }) => year?.toString() ?? '',
    write: (text) => ({ year: typedNumber(text) }),
    problemOf: (text) => (isVintage(text) ? undefined : 'WC.ADD_BOTTLE.YEAR_WRONG'),
  },
  COMMENT: { read: ({ comment = '' }) => comment, write: (text) => ({ comment: text.trim() }) },
  POSITION: { read: ({ position = '' }) => position, write: (position) => ({ position }) },
};
