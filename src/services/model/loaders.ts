declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSmartCheckup: boolean;
    fetchLanguagesList: boolean;
    installerAuthorization: boolean;
  }
}
