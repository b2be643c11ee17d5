import type { WineActivity, WineBottle } from '../../model/records/wineRecords';

const DAY = 24 * 60 * 60 * 1000;
/**
 * In days: the age of the cellar, the interval at which a bottle of each wine is opened, and the one at which it's
 * bought again.
 */
const [SPAN, THIRST, REFILL] = [600, 62, 200];

/** A time in the evening. */
function evening(now: number, daysAgo: number, turn: number) {
  const date = new Date(now - daysAgo * DAY);
  date.setHours(18, (turn * 37) % 180, 0, 0);
  return new Date(Math.min(date.getTime(), now - turn * 1000)).toISOString();
}

/**
 * Generates a history of twenty months that leads to the current number of bottles. The first wines have been there
 * longest, and each one is opened on different days.
 */
export function pastOf(wines: readonly WineBottle[], now = Date.now()): WineActivity[] {
  return wines
    .flatMap((wine, index) => {
      const age = SPAN * (1 - index / (wines.length - 0.5));
      const [drunk, bought] = [Math.round(age / THIRST), Math.round(age / REFILL)];
      const offset = (((index * 5) % 9) + 0.8) / 9;
      const spread = (typeActivity: WineActivity['typeActivity'], count: number) =>
        Array.from({ length: count }, (_, turn) => ({ typeActivity, at: (turn + offset) / count, quantity: 1 }));
      const first = { typeActivity: 'ADDED' as const, at: 0, quantity: wine.quantity + drunk - bought };
      return [first, ...spread('ADDED_ONE', bought), ...spread('TASTED', drunk)].map(
        ({ at, ...event }, turn): WineActivity => ({
          ...wine,
          ...event,
          id: `${wine.id}-${turn}`,
          wineId: wine.id,
          createdAt: evening(now, age * (1 - at), index + turn),
        }),
      );
    })
    .sort((a, b) => (a.createdAt < b.createdAt ? 1 : -1));
}
