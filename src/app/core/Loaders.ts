/** The flags that are on while something is under way. A subsystem adds its own in its `model/loaders.ts`. */
export interface Loaders {}

export type LoaderName = keyof Loaders;
