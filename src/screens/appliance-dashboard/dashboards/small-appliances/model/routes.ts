import type { NoParams } from '@/app/core/Routes';
import type { PopupStatus } from './PopupStatus';

export interface SmallProgramParams {
  /** For an earlier start or a favourite it includes the settings. */
  selectedProgram: { programName?: string; parameters?: Readonly<Record<string, string | undefined>> };
  /** The jug's name. The names of the textures depend on it. */
  selectedJug?: string;
  /** The id of the favourite that was opened. */
  favoriteId?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    KsdaProgramList: NoParams;
    KsdaProgramDetails: SmallProgramParams;
    InfusionTimerScreen: NoParams;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** "play" after a program was sent. The dashboard then shows a popup when it's running. */
    typePopup?: PopupStatus;
  }
}
