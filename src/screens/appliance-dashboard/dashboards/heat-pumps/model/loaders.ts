declare module '@/app/core/Loaders' {
  interface Loaders {
    retrieveSchedulesLoader: boolean;
    /** A new schedule, or a changed one, is under way. */
    changeScheduleLoader: boolean;
    deleteScheduleLoader: boolean;
    retrieveErrorLogLoader: boolean;
    /** The name of a zone or a room is under way. */
    changeZoneLoader: boolean;
  }
}
