import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { IceMakerEntry } from '../ice-maker/model/iceMaker';
import type { BrandProfile } from '../profiles/model/brandProfiles';
import type { OriginPathProfileTemperature } from '../profiles/model/OriginPathProfileTemperature';
import type { FamilySizeTypes } from './FamilySizeTypes';
import type { RefrigeratorZone } from './RefrigeratorZone';

declare module '@/app/core/Routes' {
  interface Routes {
    REFWalkthrough: WalkthroughParams;
    ChestFREWalkthrough: WalkthroughParams;
    REFModeSelection: NoParams;
    SetApplianceParameters: {
      headerTitle: string;
      type: 'TEMPERATURE' | 'MODE_SELECTION';
      selectedZone: RefrigeratorZone;
    };
    IceMakerTypes: NoParams;
    IceMakerDetails: { iceMakerData: IceMakerEntry };
    RefStatistics: NoParams;
    Webcam: NoParams;

    MyPersonalTemperature: { originScreen?: OriginPathProfileTemperature };
    FamilyTypeScreen: NoParams;
    PersonalProfileDetails: {
      profileSelected: BrandProfile;
      familySize?: FamilySizeTypes | null;
      originScreen?: OriginPathProfileTemperature;
      isProfileAlreadySelected?: boolean;
      idSelectedProfile?: string | null;
    };

    AssistedRecipeDetail: { id: string };
    /**
     * Without a `step` (counted from 1) it opens at the step of the recipe's timer, or else after the step with the id
     * `after`.
     */
    AssistedRecipesWalkthrough: { id: string; activeApplianceId?: string; step?: number; after?: number };
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A profile was just selected for a refrigerator's quick set. */
    showNotificationQuickSet?: boolean;
  }
}
