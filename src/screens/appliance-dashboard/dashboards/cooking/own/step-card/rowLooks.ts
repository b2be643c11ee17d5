/*
 * Holds the titles, icons and value texts of a step's rows, in one table for ovens and hobs and
 * another for refrigerators. `CardStepRecipe` chooses the table, finds the look by the row's type,
 * and calls `text` once it knows that the row has a value.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { GlyphMap } from '@/generated/icons/glyphs';
import { FastPreHeat } from '@/generated/icons/oven';
import type { CardRow } from '../model/cardRows';

interface RowLook {
  /**
   * A translation key, not a finished text: the card translates it each time it draws the row.
   */
  title: string;
  icon: AnyIcon;
  /** The text of a row that has a value. */
  text: (row: CardRow) => string;
}

/**
 * Entries are optional, and leaving one out keeps that type from being drawn as a row.
 */
export type RowLooks = { [Type in CardRow['type']]?: RowLook };

const asItIs = ({ val }: CardRow) => String(val);
/**
 * Values may arrive as strings, so '190' becomes the number 190 before it gets its unit.
 */
const degrees = ({ val }: CardRow) => temperatureText(Number(val));

export const cookingRows: RowLooks = {
  POWER: {
    title: 'COOKING_OPTIONS.POWER',
    icon: 'icon.cross.rapid',
    // `withProbe` is a temperature here, not a flag. If it's set, the text names both the level
    // and the temperature until which it's kept.
    text: ({ val, withProbe }) =>
      translate(withProbe ? 'OWN_RECIPES.LEVEL_UNTIL' : 'COOKING_OPTIONS.LEVEL', {
        level: Number(val),
        temperature: temperatureText(withProbe),
      }),
  },
  PREHEAT: { title: 'COOKING_OPTIONS.PREHEAT', icon: FastPreHeat, text: () => translate('GLOBALS.GENERAL.ON') },
  PROGRAM: { title: 'COOKING_OPTIONS.PROGRAM', icon: 'icon.cook.oven', text: asItIs },
  TEMPERATURE: { title: 'GLOBALS.GENERAL.TEMPERATURE', icon: 'icon.cross.temperature', text: degrees },
  DURATION: {
    title: 'GLOBALS.GENERAL.DURATION',
    icon: 'icon.cross.time',
    text: ({ val }) => hoursAndMinutes(Number(val)),
  },
  PROBE: { title: 'COOKING_OPTIONS.CORE_TEMPERATURE', icon: GlyphMap['hobs-general-probe'], text: degrees },
  NOTE: { title: 'ADD_RECIPE_IH_OV.RECIPE_DETAIL.NOTE', icon: 'icon.common.edit', text: asItIs },
};

/**
 * There is no entry for a note, since the card shows a refrigerator's note above the rows.
 */
export const refrigeratorRows: RowLooks = {
  DURATION: {
    title: 'REF.DASHBOARD_MENU_MORE_NOTIFICATIONS.SECTION_TIMER',
    icon: 'icon.cross.time',
    // The minutes aren't split into hours: a value of 90 is passed on as 90 minutes.
    text: ({ val }) => translate('GLOBALS.TIME_ABBREVIATIONS.MINUTES', { m: Number(val) }),
  },
  TEMPERATURE: {
    title: 'REF.SMART_DRINK_ASSISTANT.TEMPERATURE',
    icon: 'icon.cross.temperature',
    // Shows the number as it is, without a conversion or a unit letter: '-18' becomes '-18°'.
    text: ({ val }) => `${val}°`,
  },
};
