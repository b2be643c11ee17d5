import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

/** The description is either plain text or a text key. A key without a translation gives an empty text. */
export function descriptionOf({ description = '' }: CommandDefinition = {}) {
  if (checkTranslationAccuracy(description)) return translate(description);
  return description.startsWith('PROGRAMS.') ? '' : description;
}
