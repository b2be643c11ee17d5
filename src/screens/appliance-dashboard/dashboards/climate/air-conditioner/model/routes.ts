import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';
import type { AcProgram } from './AcProgram';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tabView` is a `ProgramsTab`. */
    AirConditionerPrograms: { tabView?: number; isGroup?: boolean };
    /** Without `command` it's the unit's own program. */
    AirConditionerProgramDetail: { command?: AcProgram; fromDashboard?: boolean; groupHasSchedule?: boolean };
    HolidayMode: NoParams;
    MaintenanceAC: NoParams;
    OutdoorConfigurationList: NoParams;
    /** The unit's MAC address; by default the active appliance. */
    OutdoorConfiguration: { unit?: string };
    WeatherInformation: { isGroup?: boolean };
    DeniedWeatherInformation: NoParams;
    /** `tutorialName` comes with the entries of the help. */
    ACWalkthrough: WalkthroughParams & { installationType?: string; tutorialName?: string };
  }
}
