declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSmartSolar: boolean;
    retrieveSmartCheckup: boolean;
    fetchLanguagesList: boolean;
    installerAuthorization: boolean;
  }
}
