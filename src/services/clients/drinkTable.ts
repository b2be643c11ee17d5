import type { DrinkOptions, DrinkOptionsRequest, RefrigeratorTechnology } from '../model/records/drinkOptions';

const ROOM_CELSIUS = 21;

/**
 * The time constant in minutes for 330 ml in moving air: how long until two thirds of the temperature difference are
 * gone.
 */
const lag = { CAN: 62, GLASS_BOTTLE: 78, PLASTIC_BOTTLE: 70 };
const stillness: Record<RefrigeratorTechnology, number> = { tnf: 1, ff: 1.1, lf: 1.25, st: 1.35 };

type Sizes = readonly [container: keyof typeof lag, ...millilitres: number[]];

const wine: Sizes[] = [['GLASS_BOTTLE', 375, 750, 1500]];
const kinds: readonly [type: string, temperatures: number[], Sizes[]][] = [
  [
    'BEER',
    [4, 7, 10],
    [
      ['CAN', 330, 500],
      ['GLASS_BOTTLE', 330, 500, 660],
    ],
  ],
  [
    'SOFT_DRINK',
    [4, 7, 10],
    [
      ['CAN', 250, 330],
      ['GLASS_BOTTLE', 200, 330],
      ['PLASTIC_BOTTLE', 500, 1000, 1500],
    ],
  ],
  ['WHITE_WINE', [7, 9, 12], wine],
  ['SPARKLING_WINE', [5, 7, 9], wine],
  ['RED_WINE', [13, 15, 17], wine],
  [
    'WATER',
    [5, 8, 12],
    [
      ['GLASS_BOTTLE', 750, 1000],
      ['PLASTIC_BOTTLE', 500, 1000, 1500],
    ],
  ],
];

/**
 * Uses Newton's law of cooling. A drink never quite reaches the air's temperature, so temperatures close to it aren't
 * offered.
 */
export function drinkTable({ celsius, technology }: DrinkOptionsRequest): DrinkOptions {
  const drinks = kinds.flatMap(([type, temperatures, containers]) =>
    containers.flatMap(([container, ...capacities]) =>
      capacities.flatMap((capacity) =>
        temperatures
          .filter((temperature) => temperature >= celsius + 2)
          .map((temperature) => {
            const pace = lag[container] * stillness[technology] * Math.cbrt(capacity / 330);
            const minutes = pace * Math.log((ROOM_CELSIUS - celsius) / (temperature - celsius));
            return { type, container, capacity, temperature, minutes: Math.round(minutes) };
          }),
      ),
    ),
  );
  return { celsius, technology, drinks };
}
