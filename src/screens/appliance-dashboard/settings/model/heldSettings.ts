/*
 * Describes settings stored on the appliance as plain data, for any type to include among its
 * rows. Two checks compare them with the appliance's dictionary: `isSettable` decides whether a
 * row is offered at all, and `offeredValues` which of its values are.
 */
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { Named } from '@/appliances/model/ParameterName';
import type { ChoiceRow, SettingValue, SwitchRow } from './HeldRow';

/**
 * Adds these names to the shared `ParameterName` types, so that the rows below can use them. It
 * has no effect at run time.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'silentMode' | 'touchToneStatus' | 'lang' | 'tempUnit' | 'waterHard'> {}
}

/**
 * Each row names one of these as its `originScreen`, which `useHeldSetting` sends along with every
 * change.
 */
const { APPLIANCE_DASHBOARD, APPLIANCE_SETTINGS } = AnalyticsScreen;

export const silentMode: SwitchRow = {
  kind: 'switch',
  name: 'silentMode',
  title: 'APPLIANCE_SETTINGS.SILENT',
  description: 'APPLIANCE_SETTINGS.SILENT_DESCRIPTION',
  originScreen: APPLIANCE_DASHBOARD,
};

export const touchTone: SwitchRow = {
  kind: 'switch',
  name: 'touchToneStatus',
  title: 'APPLIANCE_SETTINGS.TOUCH_TONE',
  description: 'APPLIANCE_SETTINGS.TOUCH_TONE_DESCRIPTION',
  originScreen: APPLIANCE_SETTINGS,
};

export const light: SwitchRow = {
  kind: 'switch',
  name: 'lightStatus',
  title: 'APPLIANCE_DASHBOARD.SETTING.LIGHT',
  originScreen: APPLIANCE_SETTINGS,
};

/**
 * The value is also the last part of its text key: '3' reads APPLIANCE_SETTINGS.LANGUAGES.3.
 */
export const language: ChoiceRow = {
  kind: 'choice',
  name: 'lang',
  title: 'APPLIANCE_SETTINGS.LANGUAGE',
  description: 'APPLIANCE_SETTINGS.ON_DISPLAY',
  values: ['1', '2', '3', '4', '5'].map((value) => ({ value, title: `APPLIANCE_SETTINGS.LANGUAGES.${value}` })),
  chosenIn: 'list',
  originScreen: APPLIANCE_DASHBOARD,
};

export const temperatureUnit: ChoiceRow = {
  kind: 'choice',
  name: 'tempUnit',
  title: 'APPLIANCE_SETTINGS.TEMPERATURE_UNIT',
  description: 'APPLIANCE_SETTINGS.ON_DISPLAY',
  values: [
    { value: '0', title: 'APPLIANCE_SETTINGS.CELSIUS' },
    { value: '1', title: 'APPLIANCE_SETTINGS.FAHRENHEIT' },
  ],
  chosenIn: 'tiles',
  originScreen: APPLIANCE_DASHBOARD,
};

/**
 * Each value needs two texts: '2' reads HARDNESS.2.TITLE and HARDNESS.2.RANGE. `chosenIn` here is
 * also the name of a route in routes.ts.
 */
export const waterHardness: ChoiceRow = {
  kind: 'choice',
  name: 'waterHard',
  title: 'APPLIANCE_SETTINGS.WATER_HARDNESS',
  description: 'APPLIANCE_SETTINGS.WATER_HARDNESS_DESCRIPTION',
  values: ['1', '2', '3', '4', '5'].map((value) => ({
    value,
    title: `APPLIANCE_SETTINGS.HARDNESS.${value}.TITLE`,
    description: `APPLIANCE_SETTINGS.HARDNESS.${value}.RANGE`,
  })),
  chosenIn: 'WaterHardnessSettings',
  originScreen: APPLIANCE_SETTINGS,
  inDemo: 'lateToast',
};

/**
 * A parameter that the dictionary lacks, or lists as 'fixed', can't be changed, so its row is
 * hidden.
 */
export const isSettable = (definition: ParameterDefinition | undefined) =>
  !!definition && definition.typology !== 'fixed';

/** The values that the appliance supports. */
export function offeredValues(values: readonly SettingValue[], definition: ParameterDefinition | undefined) {
  // A missing limit becomes infinite, so without a definition all values stay.
  const { enumValues, minimumValue = -Infinity, maximumValue = Infinity } = definition ?? {};
  // A list of allowed values takes precedence over the limits: [1, 3] keeps '1' and '3', compared
  // as text. With an empty or missing list the limits decide, both included: 2 to 4 keeps '2', '3'
  // and '4' of the five degrees of hardness.
  return values.filter(({ value }) =>
    enumValues?.length
      ? enumValues.map(String).includes(value)
      : Number(value) >= Number(minimumValue) && Number(value) <= Number(maximumValue),
  );
}
