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
};
const byName: Record<string, readonly string[] | undefined> = steps;

export const cleaningStepsOf = (key: string) => byName[key.split('.').at(-1) ?? ''] ?? ['EMPTY', 'RUN', 'WIPE'];

/** Only these clean the inside, and therefore reset the maintenance counter. */
export const cleansInside = (key: string) => !/\.(DOOR|RACKS|DESCALING|SANITISING)$/.test(key);
