import type { Appliance } from '@/appliances/model/Appliance';
import { mapApplianceAttributes, type ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isLC } from '@/appliances/model/ApplianceType';
import { isTD4k1 } from '@/appliances/model/laundryTraits';
import { unitOfProgram } from '@/appliances/model/laundryUnits';
import { Brand } from '@/appliances/model/Brand';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';
import { remapProgramTitleLc } from '@/programs/model/remapProgramTitleLc';
import { ownValueOf, strippedProgram, type Program } from '../definitions';
import { hasHalfLoadProOption } from '../options/halfLoad';
import type { ParameterViews } from '../options/ParameterView';
import type { CommandValues, ProgramCommand } from '../ProgramCommand';
import { BY_TIME } from '../tresk/drying';
import { isOn, OFF } from '../values';

/**
 * A program while a person edits it. Each parameter has a value that is sent and a record that the UI shows;
 * the two always agree, and every value is one that the program allows.
 */
export type ProgramDraft = ProgramCommand & {
  command: CommandValues & { parametersUIScreen: ParameterViews };
  /** The appliance that it was opened on. */
  draftFor: string;
  /** It shows the cycle that is running or scheduled, so it's read-only. */
  isRunning?: boolean;
  /** The rows that its last run has set otherwise than the list showed. */
  setLastTime?: readonly string[];
};

/** The appliance that a program is prepared for, with its dictionary. */
export interface Machine {
  appliance: Appliance;
  commands: ApplianceCommands;
}

/**
 * Leaves out the level "by time", which isn't a dryness to choose. A program that proposes a time or steam proposes no
 * level.
 */
function withoutByTime(program: Program): Program {
  const { dryLevel, dryTimeMM, steamLevel } = program.parameters;
  if (!dryLevel?.enumValues) return program;
  const offered = dryLevel.enumValues.filter((level) => String(level) !== BY_TIME);
  // An empty list would allow every level.
  const enumValues = offered.length > 0 ? offered : [OFF];
  const isOff = String(dryLevel.defaultValue) === BY_TIME && [dryTimeMM, steamLevel].map(ownValueOf).some(isOn);
  const levels = { ...dryLevel, enumValues, ...(isOff && { defaultValue: OFF }) };
  return { ...program, parameters: { ...program.parameters, dryLevel: levels } };
}

/** What the rules need to know of one program of a machine. */
export function cycleOf({ appliance, commands }: Machine, programName: string) {
  const { applianceTypeName, brand } = appliance;
  const attributes = mapApplianceAttributes(commands.applianceModel?.attributes);
  const program = strippedProgram(commands.startProgram?.[programName]);
  const isTresk = brand === Brand.tresk && attributes.platform === PlaftormWashing.VQP;
  return {
    appliance,
    attributes,
    program: isTresk && isTD4k1(applianceTypeName, appliance.series) ? withoutByTime(program) : program,
    /** Of a laundry centre, the unit that runs the program. */
    type: isLC(applianceTypeName) ? unitOfProgram(remapProgramTitleLc(programName)) : applianceTypeName,
    hasHalfLoadPro: hasHalfLoadProOption(commands.applianceModel),
    isTresk,
    /** A wash with the night pause can't start later there. */
    restsOnlyAtOnce: attributes.platform === PlaftormWashing.VQP,
  };
}
export type Cycle = ReturnType<typeof cycleOf>;

/** A draft without its UI fields: the form in which it's saved as a favourite or passed on. */
export function commandOf(draft: ProgramDraft): ProgramCommand {
  const { draftFor: _, isRunning: __, setLastTime: ___, command, ...favourite } = draft;
  const { parametersUIScreen: _records, ...values } = command;
  return { ...favourite, command: values };
}
