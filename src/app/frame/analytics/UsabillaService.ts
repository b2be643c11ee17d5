import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { isUsabillaSupported } from './isUsabillaSupported';

interface FeedbackClient {
  initialize(id: string): void;
  /** The service decides whether a survey follows. */
  sendEvent(name: string, variables: Readonly<Record<string, string>>): void;
  showForm(id: string): void;
}

/** The in-app feedback service. Its library is passed in by the module that loads it. */
export const UsabillaService = {
  client: undefined as FeedbackClient | undefined,
  /** The client, once it has been started. */
  running: undefined as FeedbackClient | undefined,

  init() {
    const { client } = UsabillaService;
    const { usabillaId } = rootConfig;
    if (!usabillaId || !client || !isUsabillaSupported()) {
      return logger.log('[GetFeedback] is not supported, cannot initialize');
    }
    logger.log('[GetFeedback] initialize USABILLA_APP_ID', usabillaId);
    client.initialize(usabillaId);
    UsabillaService.running = client;
  },
};
