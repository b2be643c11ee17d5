/*
 * Reduces the command history to a few distinct starts for cards. Two starts count as the same
 * when settingsOf gives the same text for both, and isSameCooking uses that same text.
 */
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { isStart, type CookingCommand } from '../../model/CookingCommand';

const MOST_CARDS = 6;
const SETTINGS = [
  'tempSel',
  'prTime',
  'powerSel',
  'weight',
  'shadeLevel',
  'breadSize',
  'cookingMode',
  'recipeId',
  'tempSelEmployedProbe1',
];

/**
 * Missing, zero and non-numeric settings all become empty, and "180" equals 180. The fixed order
 * of SETTINGS keeps each value in its own place.
 */
const settingsOf = ({ programName, parameters = {} }: CookingCommand = {}) =>
  [programName, ...SETTINGS.map((name) => Number(parameters[name]) || '')].join(' ');

/** Compares the settings, not the start time. */
export const isSameCooking = (one?: CookingCommand, other?: CookingCommand) => settingsOf(one) === settingsOf(other);

/** The distinct start commands in the history, newest first. */
export function lastStarts(history: readonly (CommandHistory | null)[] = []) {
  const seen = new Map<string, CookingCommand>();
  for (const entry of history) {
    const command = entry?.command;
    // The first entry with given settings is kept, so the history has to arrive newest first.
    if (command?.programName && isStart(command) && !seen.has(settingsOf(command)))
      seen.set(settingsOf(command), { timestamp: entry?.timestampAccepted, ...command });
  }
  // Cut only after duplicates are gone, so repeats don't use up places.
  return [...seen.values()].slice(0, MOST_CARDS);
}
