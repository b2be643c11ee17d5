import { logger } from '@/app/core/logger';

export type EventProperties = Record<string, unknown>;
export type AnalyticsSender = (name: string, properties: EventProperties) => void;

let send: AnalyticsSender | undefined;

/** Sets where product-analytics events go; without one they are only logged. */
export const setAnalyticsSender = (sender: AnalyticsSender | undefined) => {
  send = sender;
};

export function logMixPanelEvent(name: string, properties: EventProperties = {}) {
  logger.log(`[mixpanel] ${name}`, properties);
  send?.(name, properties);
}
