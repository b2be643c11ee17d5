import type { WineBottle } from '@/services/model/records/wineRecords';

/** What a person may change of a wine in the demo. It stays on the phone. */
export type DemoWine = Partial<Pick<WineBottle, 'price' | 'year' | 'favourite'>>;

/** The wines with what was changed of them in the demo, by their ids. */
export const updateDemoWineList = (
  wines: readonly WineBottle[],
  changed: Readonly<Record<string, DemoWine>>,
): readonly WineBottle[] =>
  Object.keys(changed).length > 0 ? wines.map((wine) => ({ ...wine, ...changed[wine.id] })) : wines;
