import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { HobProgram } from './HobProgram';

/** How the hob's dashboard opens a cooking, on `CookingDetail` or on `RecipeDetail`. */
export interface CookingParams {
  command: { commandName: 'startProgram'; applianceMacAddress: string; sendCommandPayload: HobProgram };
  isUcreate?: boolean;
  /** It's among those that cook now. */
  fromDashboard?: boolean;
  nPeople?: string;
  /** The zone of a card; after a press on a coil, that coil's position in the drawing. */
  coilIndex?: number;
  selectedCoil?: number;
  durationGuidedCooking?: number;
  recipeId?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    HobPrograms: { isDemoMode?: boolean; coilIndex?: number; selectedCoil?: number };
    HobManualProgram: { selectedCoil?: number };
    CookingDetail: CookingParams;
    HobsPowerManagment: NoParams;
    HobsStatistics: NoParams;
    HOBWalkthrough: WalkthroughParams;
    /** Without `id`, of the recipe that is open. */
    CookingWalkthrough: { id?: string; withoutProbe?: boolean };
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A start has just been sent to a hob, with the probe or without. */
    showModalStartGuidedCooking?: boolean;
    probeStatus?: boolean;
  }
}
