import type { NoParams } from '@/app/core/Routes';
import type { PopupStatus } from './PopupStatus';

export interface SmallProgramParams {
  /** An earlier start or a favourite brings its settings along. */
  selectedProgram: { programName?: string; parameters?: Readonly<Record<string, string | undefined>> };
  /** By its name: what its textures are called depends on it. */
  selectedJug?: string;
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
    /** "play" once a program has been sent: the dashboard tells when it runs. */
    typePopup?: PopupStatus;
  }
}
