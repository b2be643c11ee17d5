/**
 * Adds the `retrieveWidgets` flag to the shared `Loaders` type, by declaration merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveWidgets: boolean;
  }
}
