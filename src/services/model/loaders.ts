declare module '@/app/core/Loaders' {
  interface Loaders {
    fetchLanguagesList: boolean;
  }
}
