import { logger } from '@/app/core/logger';

/** The delay before the next attempt. */
const RETRY_MS = 3000;

/**
 * Loads a component's code, and tries again until it's there: browsers download code on first use, which fails without a
 * network. Returns the function that stops the attempts.
 */
export function keepLoading<Code>(name: string, load: () => Promise<Code>, onLoaded: (code: Code) => void): () => void {
  let isWanted = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const attempt = () =>
    void load().then(onLoaded, (error: unknown) => {
      logger.error(`${name} could not be loaded`, error);
      if (isWanted) timer = setTimeout(attempt, RETRY_MS);
    });
  attempt();
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
}
