/*
 * Shorthands for callers that hold the time tables but no whole program: the tables are wrapped in
 * a minimal definition for the selection function.
 */
import { getCycleDurationInSelection } from './getCycleDurationInSelection';

type Values = Readonly<Record<string, unknown>>;

// Variants of `getCycleDurationInSelection`. `remainingTimes` comes from the program's definition.

export const getWashDrySteamCyclesDuration = (
  applianceType: string | undefined,
  parameters: Values,
  ancillaries: Values,
  remainingTimes: unknown,
) => getCycleDurationInSelection(applianceType, parameters, ancillaries, { remainingTimes });

/**
 * Without ancillary values there is no program type, so the parameters alone decide.
 */
export const getDWCyclesDuration = (parameters: Values, remainingTimes: unknown) =>
  getWashDrySteamCyclesDuration('DW', parameters, {}, remainingTimes);
