import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { numberOf } from '@/app/core/units';
import type { ApplianceCommands, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { Named, ParameterName } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    'tempSel' | `tempSelZ${number}` | 'tempSelDhw' | 'holidayMode' | 'volume' | 'muteStatus' | 'lightStatus'
  > {}
}

interface Known {
  title: string;
  unit?: string;
}

type KnownSettings = { readonly [Name in ParameterName]?: Known };

/** The settings that a person finds on the appliance's page, in this order, each with its text and its unit. */
const known: KnownSettings = {
  onOffStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.POWER' },
  tempSel: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE', unit: '°C' },
  tempSelZ1: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE_1', unit: '°C' },
  tempSelZ2: { title: 'APPLIANCE_DASHBOARD.SETTING.TEMPERATURE_2', unit: '°C' },
  tempSelDhw: { title: 'APPLIANCE_DASHBOARD.SETTING.HOT_WATER', unit: '°C' },
  windSpeed: { title: 'APPLIANCE_DASHBOARD.SETTING.FAN' },
  volume: { title: 'APPLIANCE_DASHBOARD.SETTING.VOLUME' },
  muteStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.MUTE' },
  lightStatus: { title: 'APPLIANCE_DASHBOARD.SETTING.LIGHT' },
};

export interface ApplianceSetting {
  name: ParameterName;
  /** A text key. */
  title: string;
  unit?: string;
  definition: ParameterDefinition;
  isSwitch: boolean;
  /** The values that the buttons set, in order. The appliance may report other values in between. */
  values: readonly number[];
  /** The difference between two displayed values. */
  step: number;
}

/** With more steps than this, the buttons advance by five steps per press. */
const MOST_STEPS = 25;

/** The values that buttons can set; none if the definition doesn't tell its limits. */
export function valuesOf({ typology, enumValues = [], ...range }: ParameterDefinition) {
  if (typology === 'enum') {
    const values = enumValues.flatMap((value) => numberOf(value) ?? []);
    const [first = 0, second = first + 1] = values;
    return { values, step: second - first };
  }
  const [min, max] = [range.minimumValue, range.maximumValue].map(numberOf);
  const step = numberOf(range.incrementValue) || 1;
  if (min === undefined || max === undefined) return { values: [], step };
  const stride = step * ((max - min) / step > MOST_STEPS ? 5 : 1);
  return { values: numbersOf({ min, max, step: stride }), step };
}

/** What can be set on an appliance while no program starts. */
export function settingsOf(commands: ApplianceCommands | undefined): ApplianceSetting[] {
  const definitions = commands?.settings?.setParameters?.parameters ?? {};
  return (Object.entries(known) as [ParameterName, Known][]).flatMap(([name, { title, unit }]) => {
    const definition = definitions[name];
    if (!definition || definition.typology === 'fixed') return [];
    const { values, step } = valuesOf(definition);
    if (values.length === 0) return [];
    return [{ name, title, unit, definition, values, step, isSwitch: values.join() === '0,1' }];
  });
}
