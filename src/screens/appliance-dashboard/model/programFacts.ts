/*
 * Turns a command's raw values into short texts for display, and lists the programs that can be
 * offered. `commandFacts` does the wording; `valueFacts` joins its texts into a line, and
 * `programFacts` reads a program's preset values, sends them the same way and puts the duration in
 * front. `startablePrograms` stands apart and shares just `definitionValue`.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText, type TemperatureUnit } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { plainStartMinutes } from '@/appliances/model/durations/plainStart';
import { withoutUnit } from '@/appliances/model/laundryUnits';

/**
 * A fixed value wins over a default.
 */
export const definitionValue = (parameter: ParameterDefinition | undefined) =>
  parameter?.fixedValue ?? parameter?.defaultValue;

/**
 * Drops whatever is falsy, so that a missing fact leaves no stray separator.
 */
const joined = (facts: readonly (string | false | null | undefined | 0)[]) => facts.filter(Boolean).join(' · ');

type Values = Readonly<Record<string, string | number | undefined>>;

/** A command's most important values, each with its icon. */
export function commandFacts(values: Values, unit?: TemperatureUnit) {
  const { temp, tempSel, spinSpeed, prCode, prCodeZ2, tempSelZ2 } = withoutUnit(values);
  // The lower zone is meant only if its code comes without one for `prCode`.
  const isLowerZone = prCode === undefined && prCodeZ2 !== undefined;
  // `temp` goes before `tempSel` where a command has both.
  const temperature = numberOf(isLowerZone ? tempSelZ2 : (temp ?? tempSel));
  const facts = [
    { icon: 'icon.cool.wc-lowerzone', text: isLowerZone ? translate('GLOBALS.GENERAL.LOWER_ZONE') : '' },
    { icon: 'icon.cross.temperature', text: temperature === undefined ? '' : temperatureText(temperature, unit) },
    {
      icon: 'icon.cross.turbo',
      text: Number(spinSpeed) > 0 ? translate('APPLIANCE_DASHBOARD.SPIN', { value: spinSpeed }) : '',
    },
  ] as const;
  // An empty text marks a fact that doesn't apply. Spin speed 0 ends up here, and so does a
  // missing one, since `Number(undefined)` is NaN and not above 0.
  return facts.filter(({ text }) => text !== '');
}

/** The same as one line of text: "30 °C · 1000 rpm". */
export const valueFacts = (values: Values, unit?: TemperatureUnit): string =>
  joined(commandFacts(values, unit).map(({ text }) => text));

/** The same for a program with its default values, starting with the duration: "1h 8m · 30 °C · 1000 rpm". */
export function programFacts(applianceType: string, program: CommandDefinition): string {
  // Holds definitions here, not values, hence `definitionValue` for each below.
  const { temp, tempSel, spinSpeed } = withoutUnit(program.parameters ?? {});
  const minutes = plainStartMinutes(applianceType, program);
  const values = {
    temp: definitionValue(temp),
    tempSel: definitionValue(tempSel),
    spinSpeed: definitionValue(spinSpeed),
  };
  // With 0 or no minutes, the line starts with the values.
  return joined([minutes && hoursAndMinutes(minutes), valueFacts(values)]);
}

/** The programs that may be started from here, in the order of the appliance's panel. */
export function startablePrograms(
  programs: Record<string, CommandDefinition | undefined> = {},
): [name: string, CommandDefinition][] {
  // A missing or unreadable position counts as 0 and so sorts to the front; equal positions keep
  // their order.
  const position = ([, program]: [string, CommandDefinition]) =>
    Number(definitionValue(program.parameters?.prPosition)) || 0;
  // The filter must come before the sort, which reads `parameters` of each program and would fail
  // on an undefined one. A program without `remoteVisible` counts as visible, and a number 1
  // matches as well as the text "1".
  return (Object.entries(programs) as [string, CommandDefinition][])
    .filter(
      ([, program]) => program && String(definitionValue(program.ancillaryParameters?.remoteVisible) ?? '1') === '1',
    )
    .sort((a, b) => position(a) - position(b));
}
