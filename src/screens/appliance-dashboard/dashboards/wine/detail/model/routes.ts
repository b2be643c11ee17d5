import type { WineBottle } from '@/services/model/records/wineRecords';
import type { VWCParameterToEdit } from './VWCParameterToEdit';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The page of a stored wine. `item` may be outdated, as the list can change meanwhile. */
    VirtualWineDetails: { item: WineBottle };
    /** The form for checking and saving a wine. */
    WineDetails: {
      item: Partial<WineBottle>;
      /** Read-only until "Edit" is pressed. */
      isDetail?: boolean;
      isEdit?: boolean;
      /** Adds the wine, or bottles to an existing one. */
      isAddWine?: boolean;
      /** The rating service has recognised it. */
      byVivino?: boolean;
      /** Set if it was opened from a food inventory. */
      originScreen?: string;
    };
    EditBottleParameter: { item: WineBottle; parameter: VWCParameterToEdit };
    /** Opens `WineDetails` with a wine of the cellar. */
    SingleBottleView: { id: string; activeApplianceId?: string };
  }
}
