/** What is kept under keys that begin so can be had again: it makes room when the storage is full. */
export const EXPENDABLE = '@cache/';

export const isExpendable = (key: string) => key.startsWith(EXPENDABLE);
