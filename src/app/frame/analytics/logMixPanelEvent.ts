import { logger } from '@/app/core/logger';
import { defineSlot } from '@/app/core/points';

export type EventProperties = Record<string, unknown>;
export interface EventOptions {
  /** The appliance that the event is about; its properties are added. */
  macAddress?: string | null;
  /** Sends it at once: the phone is about to leave the network. */
  isUrgent?: boolean;
}
export type AnalyticsSender = (name: string, properties: EventProperties, options?: EventOptions) => void;

/** Where product-analytics events go; without a sender they are only logged. */
export const analytics = defineSlot<{ send?: AnalyticsSender }>({});

/** Reports an event. It's a module of its own, so that the first screens don't load the analytics. */
export function logMixPanelEvent(
  name: string,
  properties: EventProperties = {},
  macAddress?: string | null,
  isUrgent = false,
) {
  const { send } = analytics;
  if (!send) return logger.log(`[mixpanel] ${name}`, properties);
  if (macAddress || isUrgent) send(name, properties, { macAddress, isUrgent });
  else send(name, properties);
}
