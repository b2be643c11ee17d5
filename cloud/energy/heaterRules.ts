import type { HomeAppliance } from '../appliances/HomeAppliance';

interface HeaterRule {
  /** The first that the heater knows. */
  programs: readonly string[];
  /** The water's temperature, and the one it's to reach. */
  measured: string;
  wanted: string;
  degrees: string;
}

/** Heaters that the inverter runs by a rule of its own: while the sun is high, they store its heat as hot water. */
const heaterRules: Readonly<Record<string, HeaterRule | undefined>> = {
  HW: { programs: ['PROGRAMS.HW.AUTO'], measured: 'temp', wanted: 'tempSel', degrees: '65' },
  AW: {
    programs: ['PROGRAMS.AW.AUTO_DHW', 'PROGRAMS.AW.DHW'],
    measured: 'tempDhw',
    wanted: 'tempSelDhw',
    degrees: '60',
  },
};

export const SUN_IS_HIGH = '11:00';

export const isHeater = (applianceType: string | undefined) => !!heaterRules[applianceType ?? ''];

/** What the rule starts on a heater. */
export function heaterStart({ record, commands }: HomeAppliance) {
  const { programs = [], wanted = '', degrees } = heaterRules[record.applianceTypeName] ?? {};
  return { programName: programs.find((name) => commands.startProgram?.[name]), parameters: { [wanted]: degrees } };
}

/** Whether the heat that the rule has asked for is still on its way. */
export function isStoringHeat({ record, status }: HomeAppliance) {
  const { measured = '', wanted = '' } = heaterRules[record.applianceTypeName] ?? {};
  return Number(status[measured]) < Number(status[wanted]);
}
