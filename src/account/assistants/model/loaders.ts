/**
 * Adds the loader names of the assistants to the app's Loaders by declaration merging.
 */
declare module '@/app/core/Loaders' {
  interface Loaders {
    consentAlexaAuth: boolean;
    linkSmartHome: boolean;
    smartHomeLinkVerify: boolean;
    unlinkSmartHome: boolean;
  }
}
