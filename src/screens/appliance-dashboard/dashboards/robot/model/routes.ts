import type { NoParams } from '@/app/core/Routes';
import type { CleaningReport } from '@/services/model/records/cleaningReports';
import type { CleaningOptions } from './cleaningOptions';

declare module '@/app/core/Routes' {
  interface Routes {
    ProgramsList: NoParams;
    /** `options` take the place of those that the robot keeps. `rooms` are as commands take them. */
    RobotProgramDetails: { programName: string; options?: CleaningOptions; rooms?: string };
    RobotPowerMode: NoParams;
    ManualCleaning: NoParams;
    FindMe: NoParams;
    CleaningHistoryView: NoParams;
    RobotCleaningReport: { report: CleaningReport };
    RobotSettings: NoParams;
    ApplianceInformation: NoParams;
  }
}
