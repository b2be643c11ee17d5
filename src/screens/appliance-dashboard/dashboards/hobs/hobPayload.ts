import { translate } from '@/app/core/translate';
import { MixpanelProgramSteps } from '@/app/frame/analytics/model/vocabulary';
import { buildCommand, commandStamp, mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { requestOf, type CommandName, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { commandValues, type Choices } from '@/appliances/model/commandValues';
import type { Hob } from './model/Hob';
import type { HobProgram } from './model/HobProgram';
import { onCoil, rightZone, type ZoneCombination } from './model/zoneAddress';

const applianceAt = (macAddress: string) => ({ macAddress, applianceTypeName: 'IH' }) as const;

/** The start command for a program on its default zone. `startRequest` sets the selected one. */
export function getIhSendCommandPayload(
  macAddress: string,
  zoneCombination: ZoneCombination,
  commandName: CommandName,
  definition: CommandDefinition | undefined,
  cooksWithProbe: boolean,
  programName: string,
  overrides?: Choices,
) {
  const zoneName = Number(zoneCombination) === 1 ? 'zoneMap' : 'zone';
  const probe = cooksWithProbe ? '1' : definition?.parameters?.probe && '0';
  const payload = buildCommand({
    appliance: applianceAt(macAddress),
    commandName,
    definition,
    programName,
    prStr: translate(programName),
    choices: { [zoneName]: rightZone(definition?.parameters, zoneCombination), probe },
  });
  // The recipe's values override those that the program defines as fixed.
  return { ...payload, parameters: { ...payload.parameters, ...commandValues(undefined, { choices: overrides }) } };
}

/** A start command for one of this hob's programs; undefined if it has no program with this name. */
export function programOf(
  hob: Hob,
  programName = '',
  { probe = false, overrides }: { probe?: boolean; overrides?: Choices } = {},
) {
  const definition = hob.programs?.[programName];
  if (!hob.macAddress || !definition?.parameters) return undefined;
  const { macAddress, zoneCombination } = hob;
  return getIhSendCommandPayload(
    macAddress,
    zoneCombination,
    'startProgram',
    definition,
    probe,
    programName,
    overrides,
  );
}

export interface CoilStart {
  program: HobProgram;
  /** The zone's number, from 1. Undefined only for hobs that choose the zone themselves. */
  coil: number | undefined;
  /** Merged into the program's own. */
  ancillaries?: HobProgram['ancillaryParameters'];
  /** For product analytics. */
  context?: CommandDetails['context'];
}

/** Creates the start command of a program for a coil. All starts of a hob have to use it. */
export function startRequest(hob: Hob, { program, coil, ancillaries, context }: CoilStart): SendCommandRequest {
  const { macAddress } = hob;
  const { recipeSteps = [], ...command } = program;
  const { programName = '', parameters } = command;
  const frame = mapSendCommandPayload(macAddress, 'startProgram', {}, {}, parameters, 'IH');
  return {
    ...requestOf({
      ...frame,
      ...command,
      // A command from the history needs a new stamp, as it has been sent before.
      ...commandStamp(macAddress),
      macAddress,
      device: frame.device,
      commandName: frame.commandName,
      parameters: coil ? onCoil(parameters, coil, hob) : parameters,
      ancillaryParameters: { ...program.ancillaryParameters, ...ancillaries },
    }),
    mpProgramKey: programName,
    mpProgramName: translate(programName),
    mpProgramSteps: recipeSteps.length > 1 ? MixpanelProgramSteps.MULTI : MixpanelProgramSteps.SINGLE,
    ...context,
  };
}
