/** A recipe of the person's own that the oven keeps, and starts from its own panel. */
export interface JollyFunction {
  id: number | string;
  name: string;
  preheatStatus?: string;
  steps: readonly Readonly<Record<string, string | number | undefined>>[];
}

export interface JollyPackage {
  packageId: string;
  functions: readonly JollyFunction[];
}

/** What an oven that holds no package reports as its reference. */
export const NO_PACKAGE = '0';

export const emptyPackage: JollyPackage = { packageId: NO_PACKAGE, functions: [] };

export const isJollyPackage = (value: unknown): value is JollyPackage =>
  typeof value === 'object' && value !== null && 'functions' in value && Array.isArray(value.functions);

/** What the oven says of its package, and since when. */
type Reference = { parNewVal: string; lastUpdate: string } | undefined;

/**
 * The package that an edit starts from. An oven that reports none has lost what was sent before that report, but has
 * yet to take what was sent after it: an id is the time of its making.
 */
export function heldPackage(inCloud: unknown, reported: Reference): JollyPackage {
  const hasNone = (reported?.parNewVal || NO_PACKAGE) === NO_PACKAGE;
  if (!isJollyPackage(inCloud)) {
    if (hasNone) return emptyPackage;
    throw new Error('The package of the oven is not known');
  }
  const isLost = reported && hasNone && !(Number(inCloud.packageId) > Date.parse(reported.lastUpdate));
  return isLost ? emptyPackage : inCloud;
}

declare module '@/app/core/Loaders' {
  interface Loaders {
    /** The package is being written, and read. */
    jollyFunction: boolean;
    jollyReading: boolean;
  }
}
