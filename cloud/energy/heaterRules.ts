import type { HomeAppliance } from '../appliances/HomeAppliance';

interface HeaterRule {
  /** In order of preference: the first one that the heater supports is used. */
  programs: readonly string[];
  /** The status parameters for the water's current and target temperature. */
  measured: string;
  wanted: string;
  degrees: string;
}

/** Heaters for which the inverter has a rule of its own: with much solar power they heat water in advance. */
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

/** Whether the water is still below the rule's temperature. */
export function isStoringHeat({ record, status }: HomeAppliance) {
  const { measured = '', wanted = '' } = heaterRules[record.applianceTypeName] ?? {};
  return Number(status[measured]) < Number(status[wanted]);
}
