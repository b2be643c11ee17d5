/*
 * Reports a failed enrollment to analytics in one or two events: a general completion event with
 * the status FAIL, and an error event if the type or the Wi-Fi flag gives a reason. Both carry the
 * same appliance properties.
 */
import { mixpanelEnrollmentError } from '@/appliances/analytics/events';
import { logMixPanelEvent } from '@/app/frame/analytics/logMixPanelEvent';
import {
  MixPanelAnalytics,
  MixpanelEnrollmentErrorStatus as Status,
  MixpanelEnrollmentStatuses,
} from '@/app/frame/analytics/model/vocabulary';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import type { EnrollmentApplianceData } from '../../model/enrollmentRecords';

/** Sends a tracking event for a failed enrollment, with the reason if known. */
export function reportFailure(errorType: GuideHelpType, appliance: EnrollmentApplianceData, isWifi: boolean) {
  const properties = {
    applianceType: appliance.applianceTypeName,
    applianceBrand: appliance.brand,
    applianceModel: appliance.model,
    applianceSerialNumber: appliance.serialNumber,
    applianceConnectivity: appliance.connectivity,
    applianceSeries: appliance.series,
  };
  logMixPanelEvent(MixPanelAnalytics.ENROLLMENT_COMPLETE, {
    enrollmentStatus: MixpanelEnrollmentStatuses.FAIL,
    ...properties,
  });
  // The type is checked before isWifi, so at most one error event is sent. A failure that matches
  // none of the branches leaves only the general event.
  if (errorType === GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED) {
    // Missing parts are dropped before joining, so a series without a version has no trailing
    // space, and two missing parts give an empty string.
    const applianceEsthetics = [appliance.series, appliance.seriesVersion].filter(Boolean).join(' ');
    mixpanelEnrollmentError({
      errorStatus: Status.ALREADY_ADDED_BY_ANOTHER_ACCOUNT,
      ...properties,
      applianceEsthetics,
    });
  } else if (errorType === GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL) {
    mixpanelEnrollmentError({ errorStatus: Status.WRONG_SERIAL_NUMBER, ...properties });
  } else if (isWifi) mixpanelEnrollmentError({ errorStatus: Status.WIFI_NETWORK_ERROR, ...properties });
}
