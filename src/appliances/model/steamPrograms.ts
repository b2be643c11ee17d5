import type { ApplianceCommands } from './ApplianceCommands';

const STEAM_CODES = new Set(['49', '50', '51', '52', '53']);

export const isSteamProgram = (prCode: string | number | undefined, program?: { programFamily?: unknown }) =>
  typeof program?.programFamily === 'string' ? /steam/i.test(program.programFamily) : STEAM_CODES.has(String(prCode));

/** Whether an oven cooks with steam. Not every model tells it, but its programs do. */
export const haveSteam = (programs: ApplianceCommands['startProgram'] = {}) =>
  Object.values(programs).some((program) => isSteamProgram(program?.parameters?.prCode?.fixedValue));
