import type { NoParams } from '@/app/core/Routes';

/** The wardrobe is opened for an appliance, or from the home's widget without one. */
interface WardrobeParams {
  isWidget?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    ScanOrWardrobe: WardrobeParams & { widgetId?: unknown };
    Wardrobe: NoParams;
    GarmentLabelScan: NoParams;
    /** Without a photo the symbols are selected by hand. */
    LabelInventoryNewItemDetails: WardrobeParams & { imagePath?: string };
    GarmentDetailView: { id: string; activeApplianceId?: string };
    EditGarment: { id: string };

    GuidedWashing: NoParams;
    GuidedStarCycle: NoParams;
    SnapAndWash: NoParams;
    SnapAndDry: NoParams;

    TankPass: { activeApplianceId?: string; selectedTank?: string };
    TankPassSubscription: { salesforceId: string; subscriptionNumber: string };
    /** `status` is the status of leaving the tank pass, or "ERROR". */
    ApplianceRedeem: { options: { isDosivant: true; status: string; applianceId: string } };
  }
}
