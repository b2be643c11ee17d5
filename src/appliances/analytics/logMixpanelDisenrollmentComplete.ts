/*
 * Reports that an appliance was removed: first it adds to the person's history of removals, then
 * it refreshes what they still have, and last it sends the event.
 */
import { logMixPanelEvent, type EventProperties } from '@/app/frame/analytics/logMixPanelEvent';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';
import { MixPanelAnalytics, MixpanelUserProperties } from '@/app/frame/analytics/model/vocabulary';
import { updateMpEnrolledUserProps } from './userProperties';

/** An appliance has left the account. */
export function logMixpanelDisenrollmentComplete(disenrollmentStatus: string, properties: EventProperties) {
  const { applianceConnectivity: connectivity, applianceType = '' } = properties;
  mixpanel.appendUserProperty(MixpanelUserProperties.APPLIANCE_TYPE_DISENROLLED, applianceType);
  mixpanel.incrementUserProperty(MixpanelUserProperties.APPLIANCE_NUMBER_DISENROLLED, 1);
  // Counts anew from the store, so the numbers are right only if the appliance has already been
  // taken out of it.
  updateMpEnrolledUserProps();
  // The connectivity comes after the spread, so its mapped value replaces the raw one: false
  // becomes 'none', and anything else stays as it is.
  logMixPanelEvent(MixPanelAnalytics.DISENROLLMENT_COMPLETE, {
    disenrollmentStatus,
    ...properties,
    applianceConnectivity: connectivity === false ? 'none' : connectivity,
  });
}
