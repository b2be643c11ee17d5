/*
 * Joins an event with the facts of its appliance and passes it to the analytics service.
 */
import { getStore } from '@/app/core/storeHandle';
import { getApplianceParams, getIsDosivant } from './applianceFacts';
import type { AnalyticsSender } from '@/app/frame/analytics/logMixPanelEvent';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';

/** Hands events to the service, with what is known of their appliance. */
export const sendEvent: AnalyticsSender = (name, properties, { macAddress, isUrgent } = {}) => {
  const state = getStore().getState();
  // Without an address there are no facts at all, not even empty ones.
  const facts = macAddress
    ? { ...getApplianceParams(state, macAddress), isDosivant: getIsDosivant(state, macAddress) }
    : {};
  // The event's own properties come last and win over the facts.
  mixpanel.trackEvent(name.toLowerCase(), { ...facts, ...properties });
  // Starts the sending without waiting for it, so the caller isn't held up.
  if (isUrgent) void mixpanel.flush();
};
