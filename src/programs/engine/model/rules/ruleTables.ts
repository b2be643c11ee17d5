/*
 * Turns the stain and texture tables of a program's rules into entries for option lists.
 * Temperatures and times are looked up by a stain's value, not its name, and become 0 where the
 * table has no usable number.
 */
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { valuesOf } from '../definitions';
import { mapTextureValues } from '../labels/optionLabels';
import { optionOf, type StainElement } from '../options/parameterOptions';
import { entryAt, firstGiven, textsOf } from '../values';

/** A rule maps a stain's value to the value that it sets. */
export const extractTempOrTimeValue = (rule: unknown, stain: string | null) =>
  Number(firstGiven(entryAt(rule, stain, 'fixedValue'), entryAt(rule, stain))) || 0;

const STAINS = 'STAIN_TYPE_LIST.STAINS.';

export const stainText = (name: string) => STAINS + name;
/**
 * Undoes stainText. A text without the prefix comes back unchanged.
 */
export const stainName = (text: string) => text.replace(STAINS, '');

/** The stains that `stainTypeKey` names, or all where it names none. */
export function getStainsElement(
  stainTypeKey: ParameterDefinition | undefined,
  tempRules: unknown,
  timeRules: unknown,
  allStains: Readonly<Record<string, string>>,
): StainElement[] {
  // Holds stain names, so it's compared with the keys of allStains and not with their values.
  const offered = valuesOf(stainTypeKey);
  return Object.entries(allStains)
    .filter(([name]) => offered.length === 0 || offered.includes(name))
    .map(([name, value]) => ({
      name: stainText(name),
      value,
      temp: extractTempOrTimeValue(tempRules, value),
      time: extractTempOrTimeValue(timeRules, value),
    }));
}

/**
 * No option is selected if the selected key isn't among the textures.
 */
export const getTextureOptions = (textures: unknown, selected: string) =>
  Object.keys(textsOf(textures)).map((value) =>
    optionOf(value, mapTextureValues(value, textures), { isSelected: value === selected }),
  );
