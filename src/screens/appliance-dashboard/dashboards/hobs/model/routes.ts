import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { HobProgram } from './HobProgram';

/** How the hob's dashboard opens a program on `CookingDetail`, or a recipe on `RecipeDetail`. */
export interface CookingParams {
  command: { commandName: 'startProgram'; applianceMacAddress: string; sendCommandPayload: HobProgram };
  isUcreate?: boolean;
  /** It's currently cooking. */
  fromDashboard?: boolean;
  nPeople?: string;
  /** The zone of a card; if a coil was pressed, its position in the drawing. */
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
    /** Without `id` it's for the open recipe. */
    CookingWalkthrough: { id?: string; withoutProbe?: boolean };
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A start has just been sent to a hob. `probeStatus` tells whether it uses the probe. */
    showModalStartGuidedCooking?: boolean;
    probeStatus?: boolean;
  }
}
