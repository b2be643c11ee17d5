/*
 * Gathers the value helpers, the screen's sizes and the log channels in one object. The channels
 * share one function, so which of them is called makes no difference to what is written.
 */
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { deviceInfo } from './deviceInfo';
import { arrayUtils, checkUtils, numberUtils, stringUtils } from './model/valueUtils';

interface Entry {
  label?: string;
  log: unknown;
  isError?: boolean;
}

/** Writes where the build asks for it. */
const write = ({ log }: Entry) => {
  // An empty text, 0 or null is not written either.
  if ((rootConfig as { isLoggerEnabled?: boolean }).isLoggerEnabled && log) logger.log(log);
};

/** Small tools in one place. */
export const Utils = {
  logger: {
    mqtt: write,
    api: write,
    socket: write,
    notification: write,
    config: write,
    auth: write,
    route: write,
    debug: write,
    analytics: write,
  },
  // A getter, so the sizes are read at first use and not while modules load.
  get deviceInfo() {
    return deviceInfo();
  },
  check: checkUtils,
  string: stringUtils,
  array: arrayUtils,
  number: numberUtils,
};
