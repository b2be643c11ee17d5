/** The prefix of keys for cached data that can be loaded again: it's deleted when the storage is full. */
export const EXPENDABLE = '@cache/';

export const isExpendable = (key: string) => key.startsWith(EXPENDABLE);
