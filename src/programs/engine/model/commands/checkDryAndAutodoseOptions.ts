/*
 * Settles the options of a start that exclude each other, then the autodose switches, on a copy
 * that leaves the given object unchanged.
 */
import type { Values } from '../ProgramCommand';
import { OFF, ON } from '../values';

/**
 * A missing value becomes NaN, which is not above 0.
 */
const isAbove0 = (value: string | undefined) => Number(value) > 0;
const onlyIfOn = (status: string | undefined) => (status === ON ? ON : OFF);

/** The last check before a washing program is sent: resolves exclusive options, and doses only what was chosen. */
export function checkDryAndAutodoseOptions<Start extends { parameters: Values }>(
  start: Start,
  autodose?: Values,
): Start {
  const { dryTime, dryLevel, anticrease, bestIroning } = start.parameters;
  const parameters = { ...start.parameters };
  // The level wins: time "30" with level "2" gives time "0", and the level stays.
  if (isAbove0(dryTime) && isAbove0(dryLevel)) Object.assign(parameters, { dryTime: OFF, dryProgFlag: ON });
  if (isAbove0(anticrease)) parameters.bestIroning = OFF;
  else if (isAbove0(bestIroning)) parameters.anticrease = OFF;
  // Without `autodose` both statuses stay as they came.
  if (autodose) {
    parameters.autoDetergentStatus = onlyIfOn(autodose.autoDetergentStatus);
    parameters.autoSoftenerStatus = onlyIfOn(autodose.autoSoftenerStatus);
  }
  return { ...start, parameters };
}
