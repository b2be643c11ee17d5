import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';

/** The in-app feedback service. Its library is handed over by who brings it to the device. */
export const UsabillaService = {
  client: undefined as { isSupported(): boolean; initialize(id: string): void } | undefined,

  init() {
    const { client } = UsabillaService;
    const { usabillaId } = rootConfig;
    if (!usabillaId || !client?.isSupported()) {
      return logger.log('[GetFeedback] is not supported, cannot initialize');
    }
    logger.log('[GetFeedback] initialize USABILLA_APP_ID', usabillaId);
    client.initialize(usabillaId);
  },
};
