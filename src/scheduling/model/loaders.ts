/**
 * Types the loading flag of this feature; nothing runs here.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveScheduledPrograms: boolean;
  }
}
