/*
 * Turns text keys into translated texts for rows and for the values of a choice. A missing
 * description stays undefined and is never passed to `translate`.
 */
import { translate } from '@/app/core/translate';
import type { SettingValue } from '../model/HeldRow';

/** A row's translated texts. */
export const toldOf = ({ title, description }: { title: string; description?: string }) => ({
  title: translate(title),
  description: description && translate(description),
});

export const choiceOf = ({ value, title, description }: SettingValue) => ({
  value,
  label: translate(title),
  description: description && translate(description),
});
