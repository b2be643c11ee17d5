/*
 * Records a removed appliance on the person's profile, by its type and a count raised by one, and
 * then reports the event with the caller's properties.
 */
import { logMixPanelEvent, type EventProperties } from './logMixPanelEvent';
import { mixpanel } from './MixpanelService';
import { MixPanelAnalytics, MixpanelUserProperties } from './model/vocabulary';
import { updateMpEnrolledUserProps } from './userProperties';

/** An appliance has left the account. */
export function logMixpanelDisenrollmentComplete(disenrollmentStatus: string, properties: EventProperties) {
  const { applianceConnectivity: connectivity, applianceType = '' } = properties;
  mixpanel.appendUserProperty(MixpanelUserProperties.APPLIANCE_TYPE_DISENROLLED, applianceType);
  mixpanel.incrementUserProperty(MixpanelUserProperties.APPLIANCE_NUMBER_DISENROLLED, 1);
  updateMpEnrolledUserProps();
  // `applianceConnectivity` follows the spread so that it replaces the raw value: false becomes
  // 'none', anything else stays.
  logMixPanelEvent(MixPanelAnalytics.DISENROLLMENT_COMPLETE, {
    disenrollmentStatus,
    ...properties,
    applianceConnectivity: connectivity === false ? 'none' : connectivity,
  });
}
