import type { WineBottle } from '@/services/model/records/wineRecords';

/** The fields of a wine that can be changed in the demo. They are stored on the phone. */
export type DemoWine = Partial<Pick<WineBottle, 'price' | 'year' | 'favourite'>>;

/** Merges the demo's changes into the wines, by id. */
export const updateDemoWineList = (
  wines: readonly WineBottle[],
  changed: Readonly<Record<string, DemoWine>>,
): readonly WineBottle[] =>
  Object.keys(changed).length > 0 ? wines.map((wine) => ({ ...wine, ...changed[wine.id] })) : wines;
