import type { ApplianceCommands, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isRefrigerator } from '@/appliances/model/ApplianceType';

interface Known {
  title: string;
  unit?: string;
}

/** The settings that a person finds on the appliance's page, in this order, each with its text and its unit. */
const known: Readonly<Record<string, Known>> = {
  onOffStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.POWER' },
  tempSel: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE', unit: '°C' },
  tempSelZ1: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE_1', unit: '°C' },
  tempSelZ2: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE_2', unit: '°C' },
  tempSelDhw: { title: 'APPLIANCE_DASHBOARD.SETTING.HOT_WATER', unit: '°C' },
  quickModeZ1: { title: 'APPLIANCE_DASHBOARD.SETTING.QUICK_COOLING' },
  quickModeZ2: { title: 'APPLIANCE_DASHBOARD.SETTING.QUICK_FREEZING' },
  holidayMode: { title: 'APPLIANCE_DASHBOARD.SETTING.HOLIDAY' },
  windSpeed: { title: 'APPLIANCE_DASHBOARD.SETTING.FAN' },
  volume: { title: 'APPLIANCE_DASHBOARD.SETTING.VOLUME' },
  muteStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.MUTE' },
  lightStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.LIGHT' },
};

/** Where the zones of a type have names. */
const ofRefrigerators: Readonly<Record<string, Known>> = {
  tempSelZ1: { title: 'APPLIANCE_DASHBOARD.SETTING.FRIDGE', unit: '°C' },
  tempSelZ2: { title: 'APPLIANCE_DASHBOARD.SETTING.FREEZER', unit: '°C' },
};

export interface ApplianceSetting {
  name: string;
  /** A text key. */
  title: string;
  unit?: string;
  definition: ParameterDefinition;
  isSwitch: boolean;
  /** What it may be set to, in order. */
  values: readonly number[];
}

/** Nobody presses a button more often than this. */
const MOST_STEPS = 25;

function valuesOf({ typology, enumValues = [], ...range }: ParameterDefinition): number[] {
  if (typology === 'enum') return enumValues.map(Number);
  const [min = 0, max = 0, increment = 1] = [range.minimumValue, range.maximumValue, range.incrementValue].map(Number);
  const step = increment * ((max - min) / increment > MOST_STEPS ? 5 : 1);
  return Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, index) => min + index * step);
}

/** What can be set on an appliance while no program starts. */
export function settingsOf(type: string, commands: ApplianceCommands | undefined): ApplianceSetting[] {
  const definitions = commands?.settings?.setParameters?.parameters ?? {};
  return Object.entries(isRefrigerator(type) ? { ...known, ...ofRefrigerators } : known).flatMap(
    ([name, { title, unit }]) => {
      const definition = definitions[name];
      if (!definition || definition.typology === 'fixed') return [];
      const values = valuesOf(definition);
      return [{ name, title, unit, definition, values, isSwitch: values.join() === '0,1' }];
    },
  );
}
