import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isSteamProgram } from '@/appliances/model/steamPrograms';
import { cleaningTypeOV } from '../../model/vocabulary';
import { isRemoteVisible } from '../../programs/model/programFamilies';

/** Steps by the last part of the cleaning program's key. Each has two texts and a picture with its name. */
const steps = {
  STEAM_CLEAN: ['EMPTY', 'POUR', 'RUN', 'WIPE'],
  PYROLYSIS: ['EMPTY', 'AIR', 'BURN', 'ASH'],
  INSIDE: ['COOL', 'SOAP', 'DRY'],
  DOOR: ['COOL', 'GLASS', 'SEAL'],
  RACKS: ['EMPTY', 'SOAK', 'SCRUB'],
  CATALYTIC_PANELS: ['EMPTY', 'FULL_HEAT', 'PANELS'],
  DESCALING: ['DESCALER', 'AT_OVEN', 'RINSE'],
  SANITISING: ['FRESH_WATER', 'AT_OVEN', 'DRY'],
  OTHER: ['EMPTY', 'RUN', 'WIPE'],
};
const byName: Record<string, readonly string[] | undefined> = steps;

/** The steps for a way of cleaning. A program with another name is known by what it does. */
export function cleaningStepsOf(key: string, program?: CommandDefinition, cleaningType?: string) {
  const known = byName[key.split('.').at(-1) ?? ''];
  if (known || !program) return known ?? steps.OTHER;
  if (isSteamProgram(program.parameters?.prCode?.fixedValue)) return steps.STEAM_CLEAN;
  return cleaningType === cleaningTypeOV.PYRO && !isRemoteVisible(program) ? steps.PYROLYSIS : steps.OTHER;
}

/** Only these clean the inside, and therefore reset the maintenance counter. */
export const cleansInside = (key: string) => !/\.(DOOR|RACKS|DESCALING|SANITISING)$/.test(key);
