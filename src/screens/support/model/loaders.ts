/**
 * Adds the boolean `helpTutorial` to the app's `Loaders` by declaration merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    helpTutorial: boolean;
  }
}
