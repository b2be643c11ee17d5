/*
 * Finds the picture for an option's value by turning name and value into a glyph name and looking
 * that up in `GlyphMap`.
 */
import { GlyphMap } from '@/generated/icons/glyphs';
import { SoftenerOff } from '@/generated/icons/laundry';
import {
  ApplianceCommandsIcons,
  getIconFromDryTime,
  iconValueMapping,
  iconWithValue,
} from '../../engine/model/labels/optionIcons';
import { OFF } from '../../engine/model/values';

function glyphOfChoice(name: string, value: string) {
  if (name === 'dryTime') return getIconFromDryTime(value);
  if (name === 'noDrySteam') return iconValueMapping['noDrySteam-1'];
  // Names in `iconWithValue` are looked up together with their value, in the form `noDrySteam-1`;
  // others have one icon for all values.
  return iconWithValue[name] ? iconValueMapping[`${name}-${value}`] : ApplianceCommandsIcons[name];
}

/** The picture of one choice in an option's drawer. */
export function mapParametersToIconAndsSvg(name: string, value: string) {
  if (name === 'autoSoftenerStatus' && value === OFF) return SoftenerOff;
  const glyph = glyphOfChoice(name, value);
  return glyph && GlyphMap[glyph];
}
