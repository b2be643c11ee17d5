import { numberOf } from '@/app/core/units';
import type { NewWine, WineBottle } from '@/services/model/records/wineRecords';

/** A wine from a form: year and price may be strings. */
export type EditedWine<Wine = WineBottle> = Omit<Wine, 'year' | 'price'> & {
  year: number | string | null;
  price: number | string | null;
};

/** `macAddress` is that of a cellar or a food inventory; by default the active cellar. */
export type AddedWine = EditedWine<NewWine> & { macAddress?: string };

/** Converts a field to a number, or null if it's empty or a placeholder. Accepts a comma as decimal separator. */
const numberIn = (field: number | string | null) =>
  numberOf(typeof field === 'string' ? field.replace(',', '.') : field) ?? null;

/** Converts a wine to the service's format. */
export const preparedWine = <Wine extends EditedWine<NewWine>>(wine: Wine) => ({
  ...wine,
  year: numberIn(wine.year),
  price: numberIn(wine.price),
});

/** Removes the id, as a request with an existing id would change that wine. */
export function newWine(added: AddedWine & { id?: string }): NewWine {
  const { id: _, macAddress: __, ...wine } = added;
  return preparedWine(wine);
}
