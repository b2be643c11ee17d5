import type { WineBottle } from '@/services/model/records/wineRecords';

/** A wine and its cellar. */
export interface CellarWine {
  wine: WineBottle;
  macAddress: string;
}
