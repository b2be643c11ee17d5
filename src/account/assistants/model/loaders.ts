declare module '@/app/core/Loaders' {
  interface Loaders {
    consentAlexaAuth: boolean;
    linkSmartHome: boolean;
    unlinkSmartHome: boolean;
  }
}
