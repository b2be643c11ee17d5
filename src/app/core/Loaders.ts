/** The names of the loading flags. A subsystem adds its own in its `model/loaders.ts`. */
export interface Loaders {}

export type LoaderName = keyof Loaders;
