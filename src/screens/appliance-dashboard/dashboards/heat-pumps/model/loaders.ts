declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSchedulesLoader: boolean;
    /** A request that saves a schedule is pending. */
    changeScheduleLoader: boolean;
    deleteScheduleLoader: boolean;
    retrieveErrorLogLoader: boolean;
  }
}
