import { timeOf } from '@/app/core/timeOf';

/** One of the person's own recipes that is stored in the oven, and can be started from its panel. */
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

/** The value that an oven without a package reports. */
export const NO_PACKAGE = '0';

export const emptyPackage: JollyPackage = { packageId: NO_PACKAGE, functions: [] };

export const isJollyPackage = (value: unknown): value is JollyPackage =>
  typeof value === 'object' && value !== null && 'functions' in value && Array.isArray(value.functions);

const saysNothing = (value: unknown) => Object.values(Object(value)).every((part) => !part || part === NO_PACKAGE);

/** The reported id of the oven's package, and the time of the report. */
type Reference = { parNewVal: string; lastUpdate: string } | undefined;

/**
 * The package that an edit is based on. If the oven reports no package, one that was sent before that report has been
 * lost, but one that was sent after it may still be on its way. The package's id is the time of its creation.
 */
export function heldPackage(inCloud: unknown, reported: Reference): JollyPackage {
  const hasNone = (reported?.parNewVal || NO_PACKAGE) === NO_PACKAGE;
  const isLost = reported && hasNone && !(Number(Object(inCloud).packageId) > timeOf(reported.lastUpdate));
  if (isLost || (hasNone && saysNothing(inCloud))) return emptyPackage;
  if (!isJollyPackage(inCloud)) throw new Error('The package of the oven is not known');
  return inCloud;
}

declare module '@/app/core/Loaders' {
  interface Loaders {
    /** Loading flags for writing and reading the package. */
    jollyFunction: boolean;
    jollyReading: boolean;
  }
}
