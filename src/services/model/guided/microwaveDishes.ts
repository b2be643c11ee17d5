export interface MicrowaveDish {
  cluster: string;
  food: string;
  /** The key of the program. */
  program: string;
  /** `power` is in watts; `temperature` is that of the hot air, in °C. */
  power?: number;
  temperature?: number;
  /** For a dish that isn't weighed the whole time, otherwise the time to which that for the weight is added. */
  minutes: number;
  weights?: { min: number; max: number; step: number; minutesPer100: number };
  /** The core temperature at which it's done. Only for hot air, since microwaves would destroy a probe. */
  core?: number;
  shelf?: string;
  accessory: 'GLASS_DISH' | 'CRISP_PLATE' | 'GRID' | 'TIN';
}

type Dish = Omit<MicrowaveDish, 'cluster' | 'food'>;

const waves = (power: number) => ({ program: 'PROGRAMS.MW.MICROWAVE', power, accessory: 'GLASS_DISH' }) as const;
const combi = { program: 'PROGRAMS.MW.COMBI', power: 360, accessory: 'GLASS_DISH' } as const;
const crisp = { program: 'PROGRAMS.MW.CRISP', accessory: 'CRISP_PLATE' } as const;
const hotAir = (temperature: number) => ({ program: 'PROGRAMS.MW.FAN', temperature, shelf: '1' }) as const;
const weighed = (min: number, max: number, minutesPer100: number) => ({
  weights: { min, max, step: 50, minutesPer100 },
});

const byCluster: Record<string, Record<string, Dish>> = {
  BREAD_PIZZA_PASTA: {
    PIZZA: { ...crisp, minutes: 9 },
    LASAGNE: { ...combi, minutes: 10, ...weighed(400, 1200, 1.5) },
    BREAD: { ...hotAir(200), minutes: 40, accessory: 'TIN', core: 90 },
  },
  FISH: {
    SALMON: { ...waves(600), minutes: 1, ...weighed(150, 600, 1) },
    COD: { ...waves(600), minutes: 1, ...weighed(150, 600, 1) },
    FISH_GRATIN: { ...combi, minutes: 8, ...weighed(400, 1000, 1.5) },
  },
  MEAT: {
    CHICKEN: { ...hotAir(190), minutes: 20, ...weighed(900, 1600, 4), accessory: 'GRID', core: 78 },
    ROAST_PORK: { ...hotAir(180), minutes: 20, ...weighed(500, 1200, 5), accessory: 'GRID', core: 68 },
    MEATLOAF: { ...combi, minutes: 10, ...weighed(500, 1000, 2) },
  },
  SAVOURY_TARTS: {
    QUICHE: { ...hotAir(180), minutes: 40, accessory: 'TIN' },
    PASTIES: { ...hotAir(200), minutes: 22, shelf: '1;2', accessory: 'GRID' },
  },
  VEGETABLES: {
    POTATOES: { ...waves(800), minutes: 2, ...weighed(200, 1000, 1.5) },
    BROCCOLI: { ...waves(800), minutes: 1.5, ...weighed(100, 600, 0.8) },
    CARROTS: { ...waves(800), minutes: 2, ...weighed(100, 600, 1.2) },
  },
};

export const microwaveDishes: readonly MicrowaveDish[] = Object.entries(byCluster).flatMap(([cluster, dishes]) =>
  Object.entries(dishes).map(([food, dish]) => ({ ...dish, cluster, food })),
);

export const findMicrowaveDish = (food?: string) => microwaveDishes.find((dish) => dish.food === food);
