import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CommandPayload } from '@/appliances/model/CommandPayload';

/** A command's title: the program's translated name, else the name that was sent with it. */
export function commandTitle({ programName = '', attributes }: Partial<CommandPayload>): string {
  if (checkTranslationAccuracy(programName)) return translate(programName);
  return translate(attributes?.prStr || programName);
}
