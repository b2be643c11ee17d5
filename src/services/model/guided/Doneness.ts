/** The levels of doneness of a food, the least done first: the core temperature, and roughly the minutes. */
export type Doneness = Readonly<Record<string, { core: number; minutes: number } | undefined>>;

interface Dish {
  core?: number;
  minutes: number;
  levels?: Doneness;
}

/** When a dish is done. A level that it doesn't have counts as its most done one, so that nothing is served too raw. */
export function doneAt(dish: Dish, level?: string): Pick<Dish, 'core' | 'minutes'> {
  const { levels } = dish;
  return (level && levels && (levels[level] ?? Object.values(levels).at(-1))) || dish;
}
