import type { WineBottle } from '@/services/model/records/wineRecords';
import type { VWCParameterToEdit } from './VWCParameterToEdit';

declare module '@/app/core/Routes' {
  interface Routes {
    /** A wine's page. The list may have changed since `item` was taken from it. */
    VirtualWineDetails: { item: WineBottle };
    /** A wine to be checked and saved. */
    WineDetails: {
      item: Partial<WineBottle>;
      /** To look at: nothing can be changed before "Edit" is pressed. */
      isDetail?: boolean;
      isEdit?: boolean;
      /** It's about to join the list, or to add bottles to a wine that is there. */
      isAddWine?: boolean;
      /** The rating service has recognised it. */
      byVivino?: boolean;
      /** The inventory of food from which the person has come. */
      originScreen?: string;
    };
    EditBottleParameter: { item: WineBottle; parameter: VWCParameterToEdit };
    /** Opens `WineDetails` with a wine of the active cellar. */
    SingleBottleView: { id: string };
  }
}
