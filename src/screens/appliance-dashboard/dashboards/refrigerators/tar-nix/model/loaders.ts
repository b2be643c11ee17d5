/**
 * Adds two TarNix loading flags to the app's Loaders type.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    tarNixTableLoading: boolean;
    tarNixSuggestionsLoading: boolean;
  }
}
