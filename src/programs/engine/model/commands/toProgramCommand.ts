/*
 * Gives the rules one plain shape to read, whatever the source lacks. Unit prefixes come off the
 * parameter names before the values are turned into texts, and an origin outside the enum becomes
 * the standard one.
 */
import { SendCommandOrigin, type AncillaryValues } from '@/appliances/model/CommandPayload';
import { isRecord } from '@/services/model/shape';
import { stripTDWMKeys } from '../definitions';
import type { CommandSource, ProgramCommand } from '../ProgramCommand';
import { entryAt, textsOf } from '../values';

function ancillariesOf({ programRules, ...others }: Record<string, unknown>): AncillaryValues {
  // The rules are a record, not a text, so they bypass textsOf and are passed on as they are. If
  // they aren't a record, spreading false adds nothing.
  const rules = isRecord(programRules) && { programRules };
  return { ...textsOf(others), ...rules };
}

/** Normalizes a command for the rules: all values are strings, and parameter names have no prefix for their unit. */
export function toProgramCommand({ id, SK, favouriteName, command = {} }: CommandSource): ProgramCommand {
  const { programName = '', suggestedProgramName } = command;
  const told = command.origin ?? entryAt(command.attributes, 'origin');
  return {
    ...textsOf({ id, SK, favouriteName }),
    command: {
      programName,
      ...textsOf({ suggestedProgramName }),
      parameters: textsOf(stripTDWMKeys(command.parameters)),
      ancillaryParameters: ancillariesOf(stripTDWMKeys(command.ancillaryParameters)),
      origin: Object.values(SendCommandOrigin).find((origin) => origin === told) ?? SendCommandOrigin.StandardProgram,
    },
  };
}
