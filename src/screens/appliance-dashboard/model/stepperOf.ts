import type { ApplianceSetting } from './applianceSettings';

/**
 * A number with two buttons: it shows what the appliance reports, also between the steps or beyond the ends, and a
 * press goes to the next value that can be chosen. `next` takes the number that the buttons ask for.
 */
export function stepperOf({ values, step, definition }: ApplianceSetting, reported: string | undefined) {
  const [min = 0, max = min] = [values[0], values.at(-1)];
  const present = reported ? Number(reported) : Number.NaN;
  // The gaps of a list are closed: 1, 2, 3 and 5 read as 1 to 4.
  const shownOf = (known: number) =>
    definition.typology === 'enum' && values.includes(known) ? min + values.indexOf(known) * step : known;
  const value = Number.isFinite(present) ? shownOf(present) : undefined;

  function next(aim: number) {
    if (value === undefined) return Number(definition.defaultValue ?? min);
    if (aim > value) return values.find((known) => known > present) ?? max;
    return values.findLast((known) => known < present) ?? min;
  }
  return { value, min, max: shownOf(max), step, next };
}
