/**
 * Adds three boolean flags to the app's Loaders interface by declaration merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveInverterPresets: boolean;
    retrieveInverterRulesEngines: boolean;
    upsertRuleEngineUserPreset: boolean;
  }
}
