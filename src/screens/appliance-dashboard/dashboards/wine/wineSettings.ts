import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light, temperatureUnit } from '../../settings/model/heldSettings';
import type { SwitchRow } from '../../settings/model/SettingRow';

const cooling: SwitchRow = {
  kind: 'switch',
  name: 'onOffStatus',
  title: 'APPLIANCE_DASHBOARD.SETTING.POWER',
  originScreen: AnalyticsScreen.APPLIANCE_SETTINGS,
  inDemo: 'lateToast',
  offQuestion: {
    title: 'WINE_SETTINGS.OFF_TITLE',
    description: 'WINE_SETTINGS.OFF_DESCRIPTION',
    confirm: 'GLOBALS.GENERAL.DISABLE',
  },
};

const WC: FamilySettings = {
  rows: () => [cooling, light, { ...temperatureUnit, chosenIn: 'TemperatureUnit', inDemo: 'lateToast' }],
};

export const settings = { WC };
