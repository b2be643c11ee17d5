import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CommandPayload } from '@/appliances/model/CommandPayload';

/** What a command is called: by its program's text, else in the words in which it was sent. */
export function commandTitle({ programName = '', attributes }: Partial<CommandPayload>): string {
  if (checkTranslationAccuracy(programName)) return translate(programName);
  return translate(attributes?.prStr || programName);
}
