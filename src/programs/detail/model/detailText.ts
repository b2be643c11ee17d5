/*
 * Builds the text keys of the detail page from a short name and translates them.
 */
import { translate } from '@/app/core/translate';

export const detailText = (name: string, variables?: Record<string, string | number>) =>
  translate(`WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.${name}`, variables);

export const resultText = (name: string) => translate(`WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_RESULT.${name}`);
