import { blankWine } from '@/services/model/records/blankWine';
import type { WineBottle } from '@/services/model/records/wineRecords';

/**
 * Fills in the fields that the service omits. Only `vivinoWineId` stays undefined, as null would mean "entered
 * manually".
 */
export function wholeWine<Known extends Partial<WineBottle>>(wine: Known): Known & Omit<WineBottle, 'id'> {
  const { vivinoWineId: _, ...blanks } = blankWine;
  const missing = Object.entries(blanks).filter(([field]) => wine[field as keyof WineBottle] == null);
  return { ...wine, ...Object.fromEntries(missing) } as Known & Omit<WineBottle, 'id'>;
}
