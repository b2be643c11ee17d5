import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues, mapCommandParameters } from '@/appliances/model/commandValues';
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
import { nearestIn, offerOf } from '@/appliances/model/offers';
import { connectedProbeTargets } from './probeRules';
import { familiesOf, isSpecialProgramCook } from './programFamilies';

/** The value for a probe at any position in the oven. */
export const WHOLE_CAVITY = 3;

/** Long enough for most roasts. */
const ROAST_MINUTES = 75;

const CHOSEN: readonly Setting[] = ['TEMPERATURE', 'WEIGHT', 'POWER', 'DURATION', 'PREHEAT'];

/** The settings in these values, each limited to what the program allows. */
export const withinBounds = (values: Values, program: CommandDefinition | undefined): Values =>
  Object.fromEntries(
    CHOSEN.flatMap((setting) => {
      const wanted = valueFor(setting, values);
      const value = wanted === undefined ? undefined : nearestIn(offerFor(setting, { program }), wanted);
      return value === undefined ? [] : [[cookingSettings[setting].field, String(value)]];
    }),
  );

/**
 * A program may propose a core temperature. As long as it gives the probe no place in the oven, it cooks by the clock
 * until the probe is chosen.
 */
export function withoutProposedCore({ parameters = {} }: CommandDefinition = {}): Values {
  const { tempSelEmployedProbe1, zoneEmployedProbe1 } = parameters;
  const isPlaced = Number(commandValues({ zoneEmployedProbe1 }).zoneEmployedProbe1) > 0;
  return tempSelEmployedProbe1 && !isPlaced ? { tempSelEmployedProbe1: '0' } : {};
}

/**
 * The draft of a program, which the page shows and the start sends. From a favourite or an earlier start only the
 * settings are copied, not the delay, the recipe and the probe.
 */
export function openCookingDraft({ command }: CommandSource, program: CommandDefinition | undefined): ProgramCommand {
  const choices = { ...withoutProposedCore(program), ...withinBounds(textsOf(command?.parameters), program) };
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
  /** The core temperature. 0 means that the program ends by time. */
  target: number;
  idProbe?: string;
}

/** Updates target, zone, id and the program's flag together, so that they are consistent. */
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

/** The draft with the probe of the favourite or the earlier start that it was opened from. */
export function withEarlierProbe(
  draft: ProgramCommand,
  program: CommandDefinition | undefined,
  { command }: CommandSource,
  idProbe: string | undefined,
): ProgramCommand {
  const earlier = textsOf(command?.parameters);
  const bounds = { program, probeInfoProgramRules: connectedProbeTargets(program) };
  // Without a place in the oven it's only the proposed temperature.
  const core = earlier.zoneEmployedProbe1 === '0' ? undefined : valueFor('PROBE', earlier);
  const target = core && takesProbe(bounds) && nearestIn(offerFor('PROBE', bounds), core);
  const { idEmployedProbe1: idEarlier } = earlier;
  return target ? withProbeChoice(draft, program, { target, idProbe: Number(idEarlier) ? idEarlier : idProbe }) : draft;
}

/**
 * With the probe, a default duration that was meant for cooking by time may end a roast while it's still raw. Special
 * programs have one that suits their food.
 */
export function withTimeForCore(values: Values, program: CommandDefinition = {}): Values {
  const offer = offerFor('DURATION', { program });
  const nearest = (own: Values) => nearestIn(offer, valueFor('DURATION', own) ?? 0) ?? 0;
  const present = nearest(values);
  const isDefault = present === nearest(mapCommandParameters(program.parameters));
  const enough = nearest({ prTime: String(ROAST_MINUTES) });
  return isDefault && enough > present && !familiesOf(program).some(isSpecialProgramCook)
    ? { ...values, prTime: String(enough) }
    : values;
}

export const cooksWithProbe = ({ command }: ProgramCommand) => (valueFor('PROBE', command.parameters) ?? 0) > 0;

export const takesProbe = (bounds: Bounds) =>
  String(definitionOf('PROBE', bounds)?.fixedValue) !== '0' &&
  String(bounds.program?.ancillaryParameters?.probe?.fixedValue) !== '0' &&
  offerFor('PROBE', bounds).length > 0;

export function isTooHot({ command }: ProgramCommand, { maxTemperatureFromProgramRules: cap = 0 }: Bounds) {
  return cap > 0 && (valueFor('TEMPERATURE', command.parameters) ?? 0) > cap;
}
