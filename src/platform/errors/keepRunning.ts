import { logger } from '@/app/core/logger';

const report = ErrorUtils.getGlobalHandler();

/**
 * React Native ends the app at an error in a press or a timer. From now on it goes on, as in a browser. To be called once
 * a page is shown: before that, nothing could go on.
 */
export const keepRunning = () =>
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    logger.error('An error was not caught', error);
    report(error, __DEV__ && isFatal);
  });
