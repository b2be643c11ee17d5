import type { WineActivity, WineBottle } from '../../model/records/wineRecords';

const DAY = 24 * 60 * 60 * 1000;
/** Days since the first wine came; since a bottle of the same wine was opened; since more of it were bought. */
const [SPAN, THIRST, REFILL] = [600, 62, 200];

/** Half past seven in the evening, give or take an hour and a half. */
function evening(now: number, daysAgo: number, turn: number) {
  const date = new Date(now - daysAgo * DAY);
  date.setHours(18, (turn * 37) % 180, 0, 0);
  return new Date(Math.min(date.getTime(), now - turn * 1000)).toISOString();
}

/**
 * What may have happened to the wines within the last twenty months, so that as many bottles as there are were left.
 * The first ones have been there longest, and each wine is opened on days of its own.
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
