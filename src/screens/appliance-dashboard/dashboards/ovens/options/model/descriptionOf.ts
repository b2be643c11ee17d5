import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

/** A dictionary describes a program in words or by a key. A key without a text says nothing. */
export function descriptionOf({ description = '' }: CommandDefinition = {}) {
  if (checkTranslationAccuracy(description)) return translate(description);
  return description.startsWith('PROGRAMS.') ? '' : description;
}
