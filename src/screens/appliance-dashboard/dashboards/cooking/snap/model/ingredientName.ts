/*
 * Gives the name to display: a translation where the label has one, otherwise the label's own
 * text.
 */
import { checkTranslationAccuracy, translate } from '@/app/core/translate';

export const ingredientName = ({ label }: { label: string }) =>
  checkTranslationAccuracy(label) ? translate(label) : label.replace('_', ' ');
