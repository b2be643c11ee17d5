/*
 * Makes the functions by which screens report what a person does, each bound to one event name.
 * They come from two makers: one adds the address of the active appliance, the other sends the
 * event without any. Both drop empty properties before they hand the event to the shared logger.
 */
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '../state/appliancesSlice';
import { enrollmentFacts } from './enrollmentFacts';
import { logMixPanelEvent, type EventProperties } from '@/app/frame/analytics/logMixPanelEvent';
import { MixPanelAnalytics, type MixpanelEnrollmentErrorStatus } from '@/app/frame/analytics/model/vocabulary';

/** Leaves out properties without a value. */
export const givenOnly = (properties: object): EventProperties =>
  Object.fromEntries(Object.entries(properties).filter(([, value]) => value !== undefined && value !== null));

/** Adds the active appliance to an event. */
const withAppliance =
  <Properties extends object>(name: string) =>
  (properties: Properties) => {
    // Read at each call, so the event belongs to the appliance that is active at that moment, not
    // when the function was made.
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(getStore().getState());
    logMixPanelEvent(name, givenOnly({ ...properties }), macAddress);
  };

/**
 * For events that aren't about the active appliance: without an address, the sender adds no facts
 * of one.
 */
const withoutAppliance =
  <Properties extends object>(name: string) =>
  (properties: Properties) =>
    logMixPanelEvent(name, givenOnly({ ...properties }));

/**
 * Requires the kind of interaction and leaves the other properties open.
 */
type Cta = { ctaType: string } & EventProperties;

export const mixpanelCtaInteraction = withAppliance<Cta>(MixPanelAnalytics.CTA_INTERACTION);
export const mixpanelApplianceInteraction = withAppliance<Cta>(MixPanelAnalytics.APPLIANCE_INTERACTION);
export const mixpanelMaintenanceInteraction = withAppliance<Cta>(MixPanelAnalytics.MAINTENANCE_INTERACTION);
/**
 * Filtering and sorting share one event, so all properties are optional and those of the unused
 * half are left out.
 */
export const mixpanelFilterAndSortingInteraction = withAppliance<{
  filterName?: string | readonly string[];
  filterValue?: unknown;
  sortingName?: string;
  sortingValue?: unknown;
}>(MixPanelAnalytics.FILTER_AND_SORTING_INTERACTION);

export const mixpanelContentInteraction = withoutAppliance<Cta>(MixPanelAnalytics.CONTENT_INTERACTION);
export const mixpanelEnrollmentCtaInteraction = withoutAppliance<Cta>(MixPanelAnalytics.ENROLLMENT_CTA_INTERACTION);
/**
 * The status has to be one of the vocabulary's values; other properties may be added freely.
 */
export const mixpanelEnrollmentError = withoutAppliance<
  { errorStatus: (typeof MixpanelEnrollmentErrorStatus)[keyof typeof MixpanelEnrollmentErrorStatus] } & EventProperties
>(MixPanelAnalytics.ENROLLMENT_ERROR);

/** Sent before the phone joins the appliance's own network, where no event can be reported. */
export function mixpanelEnrollBackground(properties: EventProperties = {}) {
  // Wifi is assumed as long as enrollment hasn't told the kind of connection.
  const { connectionType: enrollmentConnectionType = 'Wifi' } = enrollmentFacts.of(getStore().getState());
  // The connection type stands last, so it wins over one that the caller passes.
  const told = givenOnly({ ...properties, enrollmentConnectionType });
  // Null, as the appliance isn't the person's yet. The last argument marks the event as urgent, so
  // that it's sent at once instead of waiting for others.
  logMixPanelEvent(MixPanelAnalytics.ENROLLMENT_BACKGROUND, told, null, true);
}
