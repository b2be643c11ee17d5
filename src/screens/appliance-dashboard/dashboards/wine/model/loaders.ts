declare module '@/app/core/Loaders' {
  interface Loaders {
    /** A request that saves the taste survey is pending. */
    sendPreferences: boolean;
    /** A request that loads the taste survey's result is pending. */
    retrievePreferences: boolean;
  }
}
