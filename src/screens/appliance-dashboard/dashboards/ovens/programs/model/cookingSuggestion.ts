/*
 * Reads the advice from a command's ancillary values and returns each given part with its
 * translated title and text, in the order of `parts`.
 */
import { translate } from '@/app/core/translate';
import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import { entryAt } from '@/programs/engine/model/values';

const parts = [
  {
    field: 'suggestionLevel',
    title: 'OV.GUIDED_COOKING.CAVITY_LEVEL',
    // Several levels arrive in one text, so '1;3;4' is shown as '1,3,4' after the translated
    // description.
    text: (level: string) => `${translate('MW.EVERYDAY_COOKING.CAVITY_LEVEL_DESC')} ${level.replaceAll(';', ',')}`,
  },
  { field: 'suggestion', title: 'IH.SPECIAL_PROGRAMS.COOKING_SUGGESTION', text: translate },
  { field: 'suggestionAccessory', title: 'GLOBALS.GENERAL.ACCESSORIES', text: translate },
] as const;

/** The advice that a guided cooking has added to its command for a microwave. */
export const cookingSuggestion = (ancillaries: AncillaryValues | undefined) =>
  parts.flatMap(({ field, title, text }) => {
    const value = entryAt(ancillaries, 'suggestionsParamsMW', field);
    // A number counts even if it's 0. An empty text, a missing value or one of another type yields
    // no entry.
    const isGiven = typeof value === 'number' || (typeof value === 'string' && value !== '');
    return isGiven ? [{ title: translate(title), text: text(String(value)) }] : [];
  });
