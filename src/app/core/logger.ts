import { LoggerService } from './LoggerService';

/** All diagnostic output goes through here. It asks for the service anew each time, since a log may be ended. */
export const logger = {
  log: (...values: unknown[]) => LoggerService.getInstance().log(...values),
  warn: (...values: unknown[]) => LoggerService.getInstance().warn(...values),
  error: (...values: unknown[]) => LoggerService.getInstance().error(...values),
  marker: (marker: unknown) => LoggerService.getInstance().logMarker(marker),
};
