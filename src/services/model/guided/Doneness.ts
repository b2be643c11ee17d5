/** The levels of doneness of a food, the least done first: the core temperature, and roughly the minutes. */
export type Doneness = Readonly<Record<string, { core: number; minutes: number } | undefined>>;
