import { translate } from '@/app/core/translate';
import { MixpanelProgramSteps } from '@/app/frame/analytics/model/vocabulary';
import { buildCommand, commandStamp } from '@/appliances/mapSendCommandPayload';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import { requestOf, type CommandName, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { commandValues, type Choices } from '@/appliances/model/commandValues';
import type { Hob } from './model/Hob';
import type { HobProgram } from './model/HobProgram';
import { onCoil, rightZone, type ZoneCombination } from './model/zoneAddress';

const applianceAt = (macAddress: string) => ({ macAddress, applianceTypeName: 'IH' }) as const;

/** A program's start on the zone that it presets. `startRequest` puts it on the chosen one. */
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
  // What a recipe says holds also over the values that its program fixes.
  return { ...payload, parameters: commandValues(undefined, { choices: { ...payload.parameters, ...overrides } }) };
}

/** The start of one of this hob's programs; nothing where it has none of that name. */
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
  /** The zone's number, from 1. Only a hob that chooses by itself does without. */
  coil: number | undefined;
  /** Laid over the program's own. */
  ancillaries?: HobProgram['ancillaryParameters'];
  /** For product analytics. */
  context?: CommandDetails['context'];
}

/** This program on this coil: every start of a hob is made here. */
export function startRequest(hob: Hob, { program, coil, ancillaries, context }: CoilStart): SendCommandRequest {
  const { macAddress } = hob;
  const { recipeSteps = [], ...command } = program;
  const { programName = '', parameters } = command;
  const frame = buildCommand({
    appliance: applianceAt(macAddress),
    commandName: 'startProgram',
    definition: undefined,
  });
  return {
    ...requestOf({
      ...frame,
      ...command,
      // One from the history has been sent before, perhaps by another phone.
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
