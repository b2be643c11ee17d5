/*
 * Turns single values of a program into text for its card, either as the label of an option or as
 * a formatted figure. A figure that no rule covers comes back unchanged, so callers may still get
 * a number, null or a list.
 */
import { translate } from '@/app/core/translate';
import { isWD } from '@/appliances/model/ApplianceType';
import { firstGiven, isGiven } from '../values';
import { mapCommandValuesToLabels, mapTextureValues } from './optionLabels';
import { OFF_TEXT, ON_TEXT } from './textKeys';
import { extendedLabels4k1_4k7 } from './valueLabels';

type Value = string | number | null | undefined;

/** An option's value as a program's card has it. */
export const getCommandName = (
  label: string,
  on: boolean,
  applianceType: string | undefined,
  value: Value,
  withSteamLevels = false,
) =>
  label === 'autoSoftenerStatus'
    ? translate(on ? ON_TEXT : OFF_TEXT).toUpperCase()
    : mapCommandValuesToLabels({ applianceType, label, value, withUnit: label === 'temp', withSteamLevels });

/** One figure of a program's card. */
export function getCardValue<Figure extends Value | readonly string[]>(
  value: Figure,
  label: string,
  appliance?: { applianceTypeName?: string },
  textures?: unknown,
): Figure | string {
  if (label === 'texture') return mapTextureValues(firstGiven(value), textures);
  // Text without a digit stays as it is, so a time never becomes a bare "min".
  if (!isGiven(value) || !/\d/.test(String(value))) return value;
  // For example, 90' becomes "90 min".
  if (label === 'dryTime' || label === 'mainWashTime') return `${String(value).replace("'", '')} min`;
  // A drying value of 2 is looked up as "dryLevel-2"; without an entry there, the plain value is
  // returned.
  const dryness =
    label === 'drying' && isWD(appliance?.applianceTypeName) && extendedLabels4k1_4k7[`dryLevel-${value}`];
  return dryness ? translate(dryness) : value;
}
