/*
 * Adds the parameters of the profile pages to the app's route types by declaration merging, so it
 * has no effect at runtime.
 */
import type { NoParams } from '@/app/core/Routes';
import type { FamilySizeTypes } from '../../model/FamilySizeTypes';
import type { BrandProfile } from './brandProfiles';
import type { OriginPathProfileTemperature } from './OriginPathProfileTemperature';

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A profile was just selected for a refrigerator's quick set. */
    showNotificationQuickSet?: boolean;
  }
}

declare module '@/app/core/Routes' {
  interface Routes {
    MyPersonalTemperature: { originScreen?: OriginPathProfileTemperature };
    FamilyTypeScreen: NoParams;
    PersonalProfileDetails: {
      profileSelected: BrandProfile;
      /**
       * Null or absent as long as the size isn't loaded.
       */
      familySize?: FamilySizeTypes | null;
      originScreen?: OriginPathProfileTemperature;
      /**
       * ProfileList passes false. LastProfileUsed leaves this out and passes idSelectedProfile
       * instead.
       */
      isProfileAlreadySelected?: boolean;
      idSelectedProfile?: string | null;
    };
  }
}
