/*
 * Declares the wine cellar's setting rows and the card shown for unpairing it, as data under the
 * key WC.
 */
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { isContentsOnly } from '@/appliances/model/Appliance';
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
  // The shared temperatureUnit row is copied before two fields are set, so its other users keep
  // their own values.
  rows: () => [cooling, light, { ...temperatureUnit, chosenIn: 'TemperatureUnit', inDemo: 'lateToast' }],
  // The question with a checkbox is only for an appliance that is contents only. Without an
  // appliance, question is undefined too.
  unpairingCard: ({ appliance }) => ({
    title: 'WC.UNPAIRING.TITLE',
    description: 'WC.UNPAIRING.TEXT',
    link: { label: 'WINE_MENU.EXPORT', route: 'ExportWineList' },
    question:
      appliance && isContentsOnly(appliance)
        ? { title: 'WC.VIRTUAL_WINE_DISENROLL_MODAL.TITLE', checkbox: 'WC.VIRTUAL_WINE_DISENROLL_MODAL.CHECKBOX' }
        : undefined,
  }),
};

export const settings = { WC };
