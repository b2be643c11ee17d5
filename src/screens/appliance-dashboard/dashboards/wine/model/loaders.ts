declare module '@/app/core/Loaders' {
  interface Loaders {
    /** A wine is being added, changed or deleted. */
    changeWine: boolean;
    /** The person's taste is being stored. */
    sendPreferences: boolean;
    /** What is known of the person's taste is being read. */
    retrievePreferences: boolean;
  }
}
