import { SendCommandOrigin, type AncillaryValues } from '@/appliances/model/CommandPayload';
import { stripTDWMKeys } from '../definitions';
import type { CommandSource, ProgramCommand } from '../ProgramCommand';
import { entryAt, isRecord, textsOf } from '../values';

function ancillariesOf({ programRules, ...others }: Record<string, unknown>): AncillaryValues {
  const rules = isRecord(programRules) && { programRules };
  return { ...textsOf(others), ...rules };
}

/** A command from anywhere in the one shape that the rules work on: values are texts, and no name carries a unit. */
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
