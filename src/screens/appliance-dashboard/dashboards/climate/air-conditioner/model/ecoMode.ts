/*
 * Reads from a program's rules what eco mode requires, and checks whether the current values still
 * meet it. `ecoRulesOf` collects the required values for a machine mode, and `getEcoMode` either
 * returns them or compares them with the current ones. Both plain and reported values are
 * accepted, and the programs may come alone or inside the dictionary of commands.
 */
import type { ShadowParameter } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { ACSeries } from '@/appliances/model/series';
import { EcoModeReturnType } from './acProgramEnums';
import type { AcPrograms, AcValues } from './AcValues';
import { fixedByRule, ruleOf } from './programRules';

/** Plain strings, or parameters as the appliance reports them. */
type CurrentValues = Readonly<Record<string, string | Pick<ShadowParameter, 'parNewVal'> | undefined>>;

/**
 * The common start of the rule paths: `tempSel` in mode 1 gives tempSel, ecoMode, 1, machMode, 1.
 * The callers' lookups add the last key.
 */
const under = (parameter: string, machMode: string) => [parameter, 'ecoMode', '1', 'machMode', machMode];

/** The values that a program's eco mode requires. Cooling and heating share their rules for the fan. */
export function ecoRulesOf(program: CommandDefinition | undefined, machMode = '') {
  // '1|4' is a literal key in the rules, not a pattern. The temperature is looked up under the
  // single mode instead.
  const group = machMode === '1' || machMode === '4' ? '1|4' : '';
  const speeds = ruleOf(program, ...under('windSpeed', group), 'enumValues');
  return {
    tempSel: fixedByRule(program, ...under('tempSel', machMode)),
    windDirectionHorizontal: fixedByRule(program, ...under('windDirectionHorizontal', group)),
    windDirectionVertical: fixedByRule(program, ...under('windDirectionVertical', group)),
    speeds: Array.isArray(speeds) ? speeds.map(String) : [],
  };
}

const isDictionary = (commands: ApplianceCommands | AcPrograms): commands is ApplianceCommands =>
  !!commands && 'startProgram' in commands;

type Question<Type> = [
  current: CurrentValues,
  programKey: string,
  commands: ApplianceCommands | AcPrograms,
  returnType: Type,
  ecoValue?: string,
  series?: string,
];

/** Whether eco mode stays on with these values; undefined for a program without rules. */
export function getEcoMode(...question: Question<'value'>): '0' | '1' | undefined;
/** The values that eco mode requires, without changing the fan speed. */
export function getEcoMode(...question: Question<'object'>): AcValues;
export function getEcoMode(
  ...[current, programKey, commands, returnType, ecoValue, series]: Question<EcoModeReturnType>
): AcValues | string | undefined {
  const program = (isDictionary(commands) ? commands.startProgram : commands)?.[programKey];
  const now = (name: string) => (typeof current[name] === 'object' ? current[name].parNewVal : current[name]);
  const { speeds, ...eco } = ecoRulesOf(program, now('machMode'));
  if (returnType !== EcoModeReturnType.VALUE) return { ...eco, windSpeed: now('windSpeed') };
  // '0' tells that the program has rules though eco mode is off, which differs from having none.
  if (ecoValue !== '1') return ruleOf(program) ? '0' : undefined;

  // Compares whole degrees, so 26.5 meets 26. The defaults differ, so two missing temperatures
  // don't count as equal.
  const hasTemperature = Number.parseInt(now('tempSel') ?? '0') === Number.parseInt(eco.tempSel ?? '1');
  const hasDirections =
    series === ACSeries.duct ||
    (now('windDirectionHorizontal') === eco.windDirectionHorizontal &&
      now('windDirectionVertical') === eco.windDirectionVertical);
  // Any of the listed speeds will do. Without a list eco mode can't stay on.
  return hasTemperature && hasDirections && speeds.includes(now('windSpeed') ?? '') ? '1' : '0';
}
