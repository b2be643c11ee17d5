import type { NoParams } from '@/app/core/Routes';
import type { AcProgram } from './AcProgram';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tabView` is a `ProgramsTab`. */
    AirConditionerPrograms: { tabView?: number; isGroup?: boolean };
    /** Without a command it shows what the unit runs. */
    AirConditionerProgramDetail: { command?: AcProgram; fromDashboard?: boolean; groupHasSchedule?: boolean };
    HolidayMode: NoParams;
    MaintenanceAC: NoParams;
    OutdoorConfigurationList: NoParams;
    /** Of the active appliance, unless another is named. */
    OutdoorConfiguration: { unit?: string };
    WeatherInformation: { isGroup?: boolean };
    DeniedWeatherInformation: NoParams;
  }
}
