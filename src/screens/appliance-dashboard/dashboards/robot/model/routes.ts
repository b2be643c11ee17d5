import type { NoParams } from '@/app/core/Routes';
import type { CleaningReport } from '@/services/model/records/cleaningReports';
import type { CleaningOptions } from './cleaningOptions';

declare module '@/app/core/Routes' {
  interface Routes {
    ProgramsList: NoParams;
    /** `options` override the robot's own settings. `rooms` has the format of a command's parameter. */
    RobotProgramDetails: { programName: string; options?: CleaningOptions; rooms?: string; favoriteId?: string };
    RobotPowerMode: NoParams;
    ManualCleaning: NoParams;
    FindMe: NoParams;
    CleaningHistoryView: NoParams;
    RobotCleaningReport: { report: CleaningReport };
    RobotSettings: NoParams;
    ApplianceInformation: NoParams;
  }
}
