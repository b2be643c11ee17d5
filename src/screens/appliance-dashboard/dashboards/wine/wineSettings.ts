import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light, temperatureUnit } from '../../settings/model/heldSettings';
import type { SwitchRow } from '../../settings/model/HeldRow';
import { offQuestion } from './model/offQuestion';

const cooling: SwitchRow = {
  kind: 'switch',
  name: 'onOffStatus',
  title: 'APPLIANCE_DASHBOARD.SETTING.POWER',
  originScreen: AnalyticsScreen.APPLIANCE_SETTINGS,
  inDemo: 'lateToast',
  offQuestion,
};

const WC: FamilySettings = {
  rows: () => [cooling, light, { ...temperatureUnit, chosenIn: 'TemperatureUnit', inDemo: 'lateToast' }],
};

export const settings = { WC };
