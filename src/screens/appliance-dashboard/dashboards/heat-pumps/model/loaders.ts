declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSchedulesLoader: boolean;
    /** A request that saves a schedule is pending. */
    changeScheduleLoader: boolean;
    deleteScheduleLoader: boolean;
    retrieveErrorLogLoader: boolean;
    /** A request that renames a zone or a room is pending. */
    changeZoneLoader: boolean;
  }
}
