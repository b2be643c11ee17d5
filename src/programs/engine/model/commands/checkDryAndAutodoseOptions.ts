import type { Values } from '../ProgramCommand';
import { OFF, ON } from '../values';

const isAbove0 = (value: string | undefined) => Number(value) > 0;
const onlyIfOn = (status: string | undefined) => (status === ON ? ON : OFF);

/** The last word on a washing program: of two options that exclude each other one wins, and only what is wanted doses. */
export function checkDryAndAutodoseOptions<Start extends { parameters: Values }>(
  start: Start,
  autodose?: Values,
): Start {
  const { dryTime, dryLevel, anticrease, bestIroning } = start.parameters;
  const parameters = { ...start.parameters };
  if (isAbove0(dryTime) && isAbove0(dryLevel)) Object.assign(parameters, { dryTime: OFF, dryProgFlag: ON });
  if (isAbove0(anticrease)) parameters.bestIroning = OFF;
  else if (isAbove0(bestIroning)) parameters.anticrease = OFF;
  if (autodose) {
    parameters.autoDetergentStatus = onlyIfOn(autodose.autoDetergentStatus);
    parameters.autoSoftenerStatus = onlyIfOn(autodose.autoSoftenerStatus);
  }
  return { ...start, parameters };
}
