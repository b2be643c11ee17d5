/** How well a food can be done, the least first: the temperature inside, and about how long that takes. */
export type Doneness = Readonly<Record<string, { core: number; minutes: number } | undefined>>;
