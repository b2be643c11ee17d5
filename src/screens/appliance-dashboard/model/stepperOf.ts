import { nearestValue } from '@/_shared/design-system/model/sliderScale';
import type { ApplianceSetting } from './applianceSettings';

const nearestOf = (values: readonly number[], value: number) =>
  values.reduce((best, known) => (Math.abs(known - value) < Math.abs(best - value) ? known : best), values[0] ?? 0);

/**
 * A number with two buttons: it shows what the appliance reports, and the buttons go to the next value that can be
 * chosen. `next` takes the number that the buttons ask for.
 */
export function stepperOf({ values, step, definition }: ApplianceSetting, reported: number) {
  const [min = 0, max = min] = [values[0], values.at(-1)];
  const isList = definition.typology === 'enum';
  const present = isList ? nearestOf(values, reported) : nearestValue({ min, max, step }, reported);
  // The gaps of a list are closed: 1, 2, 3 and 5 read as 1 to 4.
  const shownOf = (known: number) => (isList ? min + values.indexOf(known) * step : known);
  const value = shownOf(present);
  return {
    value,
    min,
    max: shownOf(max),
    step,
    next: (aim: number) =>
      (aim > value ? values.find((known) => known > present) : values.findLast((known) => known < present)) ?? present,
  };
}
