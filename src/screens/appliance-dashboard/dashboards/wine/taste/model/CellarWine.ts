import type { WineBottle } from '@/services/model/records/wineRecords';

/** A wine, and the cellar that holds it. */
export interface CellarWine {
  wine: WineBottle;
  macAddress: string;
}
