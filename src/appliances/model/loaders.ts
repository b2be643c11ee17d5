/**
 * Merges these names into the app-wide `Loaders` interface, so that each is a known key with a
 * boolean value; nothing here exists at run time.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    changeTemperature: boolean;
    disenrollAppliance: boolean;
    lastCommands: boolean;
    retrieveApplianceTypeOptions: boolean;
    retrieveAppliances: boolean;
    retrieveCommands: boolean;
    retrieveEnergyProviders: boolean;
    retrieveFavoriteReminder: boolean;
    retrieveFavourites: boolean;
    retrieveSuggestedProgram: boolean;
    sendCommand: boolean;
    sendCommandPulseLoader: boolean;
    setFavoriteCommand: boolean;
    updateParametersLoading: boolean;
  }
}
