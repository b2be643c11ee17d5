/**
 * Adds a boolean `getEcoDelayStart` entry to the shared `Loaders` interface by declaration
 * merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    getEcoDelayStart: boolean;
  }
}
