import { numberOf } from '@/app/core/units';
import type { NewWine, WineBottle } from '@/services/model/records/wineRecords';

/** A wine as a form hands it over: year and price may be texts. */
export type EditedWine<Wine = WineBottle> = Omit<Wine, 'year' | 'price'> & {
  year: number | string | null;
  price: number | string | null;
};

/** `macAddress` is that of its cellar, or of a store of food; the open cellar unless it's named. */
export type AddedWine = EditedWine<NewWine> & { macAddress?: string };

/** What is no number, as an empty field or its placeholder, is no value. In many countries 12.50 is "12,50". */
const numberIn = (field: number | string | null) =>
  numberOf(typeof field === 'string' ? field.replace(',', '.') : field) ?? null;

/** As the service takes it. */
export const preparedWine = <Wine extends EditedWine<NewWine>>(wine: Wine) => ({
  ...wine,
  year: numberIn(wine.year),
  price: numberIn(wine.price),
});

/** Another wine's id would change that wine. */
export function newWine(added: AddedWine & { id?: string }): NewWine {
  const { id: _, macAddress: __, ...wine } = added;
  return preparedWine(wine);
}
