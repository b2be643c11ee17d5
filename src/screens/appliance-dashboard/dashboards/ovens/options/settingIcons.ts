/*
 * Maps settings to the icons shown beside them.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { GlyphMap } from '@/generated/icons/glyphs';
import { FastPreHeat, Grill } from '@/generated/icons/oven';
import type { Setting } from './model/cookingSettings';

/**
 * The `Record` type makes a setting without an icon a type error. Settings for the same quantity
 * share one, as both probe settings do.
 */
export const settingIcons: Record<Setting, AnyIcon> = {
  TEMPERATURE: 'icon.cross.temperature',
  PROGRAM_TEMPERATURE: 'icon.cross.temperature',
  TEMP_GRILL_LEVEL: Grill,
  WEIGHT: 'icon.cross.weight',
  POWER: 'icon.cross.rapid',
  DURATION: 'icon.cross.time',
  PREHEAT: FastPreHeat,
  PROBE: GlyphMap['hobs-general-probe'],
  TEMPERATURE_TARGET_PROBE: GlyphMap['hobs-general-probe'],
};
