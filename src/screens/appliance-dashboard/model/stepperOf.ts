import type { ApplianceSetting } from './applianceSettings';

/**
 * The model of a number with two buttons. It shows the reported value, even if that isn't one of the steps, and a press
 * selects the next valid value. `next` maps the number from the buttons to that value.
 */
export function stepperOf({ values, step, definition }: ApplianceSetting, reported: string | undefined) {
  const [min = 0, max = min] = [values[0], values.at(-1)];
  const present = reported ? Number(reported) : Number.NaN;
  // Displayed without gaps: the values 1, 2, 3 and 5 are shown as 1 to 4.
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
