/*
 * Adds the settings pages and their parameters to the app's shared `Routes` type, so that links to
 * them are type-checked. The import makes this a module, which lets the declaration extend
 * `Routes` instead of replacing it.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    ApplianceSettings: NoParams;
    ApplianceInfo: { seriesVersion?: string; applianceName?: string };
    ApplianceName: { macAddress?: string };
    ApplianceUnpairing: NoParams;
    ApplianceNotificationSettings: { isPet?: boolean };
    TemperatureUnit: { currentTempUnit?: string };
    WaterHardnessSettings: { currentTempUnit?: string };
    ApplianceModels: { applianceGroupType: string };
    ApplianceErrorList: NoParams;
    /** Both are text keys. */
    InformationalPage: { headerTitle: string; description: string };
  }
}
