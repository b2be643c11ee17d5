/**
 * Declares four boolean flags of the `Loaders` interface, for the type checker alone.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSmartSolar: boolean;
    retrieveSmartCheckup: boolean;
    guidedDefrost: boolean;
    fetchLanguagesList: boolean;
  }
}
