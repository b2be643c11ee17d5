import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { descriptionOf } from '../../../ovens/options/model/descriptionOf';

/** These programs have a text of their own for the description, which the dictionary doesn't name. */
export function smallDescriptionOf(program: CommandDefinition) {
  const key = `${program.programName}_DESC`;
  return checkTranslationAccuracy(key) ? translate(key) : descriptionOf(program);
}
