declare module '@/app/core/Routes' {
  interface Routes {
    /** `liferayCategory` is the service of the article that has led here. */
    EnergyProvider: { noProvider?: boolean; liferayCategory?: string };
  }
}
