import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import {
  withParameters,
  type CommandSource,
  type ProgramCommand,
  type Values,
} from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import {
  cookingSettings,
  definitionOf,
  offerFor,
  valueFor,
  type Bounds,
  type Setting,
} from '../../options/model/cookingSettings';
import { nearestIn, offerOf } from '../../options/model/offers';

/** The zone of a probe that lies anywhere in the oven. */
const WHOLE_CAVITY = 3;

const CHOSEN: readonly Setting[] = ['TEMPERATURE', 'WEIGHT', 'POWER', 'DURATION', 'PREHEAT'];

/** The settings among these values, each as near as the program allows. */
export const withinBounds = (values: Values, program: CommandDefinition | undefined): Values =>
  Object.fromEntries(
    CHOSEN.flatMap((setting) => {
      const wanted = valueFor(setting, values);
      const value = wanted === undefined ? undefined : nearestIn(offerFor(setting, { program }), wanted);
      return value === undefined ? [] : [[cookingSettings[setting].field, String(value)]];
    }),
  );

/**
 * A program as its page shows it and its start sends it. Of a favourite or a former start it takes the settings only:
 * its delay, its recipe and its probe belonged to that day.
 */
export function openCookingDraft({ command }: CommandSource, program: CommandDefinition | undefined): ProgramCommand {
  const choices = withinBounds(textsOf(command?.parameters), program);
  return {
    command: {
      programName: command?.programName ?? '',
      parameters: commandValues(program?.parameters, { choices }),
      ancillaryParameters: ancillaryValues(program?.ancillaryParameters),
      origin: Object.values(SendCommandOrigin).find((origin) => origin === command?.origin),
    },
  };
}

export interface ProbeChoice {
  /** The core temperature; 0 cooks by time. */
  target: number;
  idProbe?: string;
}

/** Target, zone, id and the program's flag say the same. */
export function withProbeChoice(
  draft: ProgramCommand,
  program: CommandDefinition | undefined,
  { target, idProbe }: ProbeChoice,
): ProgramCommand {
  const isOn = target > 0;
  const zone = offerOf(program?.parameters?.zoneEmployedProbe1).at(-1) || WHOLE_CAVITY;
  const { command } = withParameters(draft, {
    tempSelEmployedProbe1: String(target),
    zoneEmployedProbe1: String(isOn ? zone : 0),
    idEmployedProbe1: isOn ? idProbe : program?.parameters?.idEmployedProbe1 && '0',
  });
  return { command: { ...command, ancillaryParameters: { ...command.ancillaryParameters, probe: isOn ? '1' : '0' } } };
}

export const cooksWithProbe = ({ command }: ProgramCommand) => (valueFor('PROBE', command.parameters) ?? 0) > 0;

export const takesProbe = (bounds: Bounds) =>
  definitionOf('PROBE', bounds)?.fixedValue !== '0' &&
  bounds.program?.ancillaryParameters?.probe?.fixedValue !== '0' &&
  offerFor('PROBE', bounds).length > 0;

export function isTooHot({ command }: ProgramCommand, { maxTemperatureFromProgramRules: cap = 0 }: Bounds) {
  return cap > 0 && (valueFor('TEMPERATURE', command.parameters) ?? 0) > cap;
}
