/*
 * Decides from a category's code and a hint's data how the hint is presented, and cuts its body
 * into lines. An unknown category is no error: it is laid out as tips.
 */
import type { Hint, HintStep } from '@/services/model/records/Hint';
import { HintsCategories } from './HintsCategories';

/** Tips in any order, signs with their meaning, or instructions to be followed from first to last. */
export type HintLayout = 'tips' | 'symbols' | 'numbered';

export function layoutOf(category: string): HintLayout {
  // Tested first, so a code with both ADDITIVES and FILTERS gets symbols.
  if (/SYMBOLS|ADDITIVES/.test(category)) return 'symbols';
  return category.includes('FILTERS') ? 'numbered' : 'tips';
}

export const isShownFor = (applianceType: string | undefined) => (hint: Hint) =>
  hint.category !== HintsCategories.STAINS_GUIDE_DW || applianceType === 'DW';

export const stepsOf = ({ steps }: Hint, category: string): readonly HintStep[] =>
  Array.isArray(steps) && category !== HintsCategories.COOKING_TIPS_MW ? steps : [];

/**
 * The blank after the sign is required, so "-18 °C" keeps its minus.
 */
const BULLET = /^[-•*]\s+/;

export const linesOf = (body: string) =>
  body
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => ({ text: line.replace(BULLET, ''), isBullet: BULLET.test(line) }));
