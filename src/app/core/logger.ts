import { LoggerService } from './LoggerService';

/**
 * All diagnostic output goes through here. It calls `getInstance()` each time, since the service may have been
 * destroyed.
 */
export const logger = {
  log: (...values: unknown[]) => LoggerService.getInstance().log(...values),
  warn: (...values: unknown[]) => LoggerService.getInstance().warn(...values),
  error: (...values: unknown[]) => LoggerService.getInstance().error(...values),
  marker: (marker: unknown) => LoggerService.getInstance().logMarker(marker),
};
