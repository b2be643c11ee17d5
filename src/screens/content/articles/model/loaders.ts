/**
 * Adds a flag to the app-wide `Loaders` interface by declaration merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveBlogContentLoader: boolean;
  }
}
