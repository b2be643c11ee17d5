import type { EnrollmentRecord } from './records/EnrollmentRecord';
import { endpoints } from './endpoint';
import { get, post, type Done } from './rows';

type Appliance = { macAddress: string; serialNumber: string };

/** Appliances on their way into an account. */
export const enrollmentEndpoints = endpoints({
  submitEnrollment: post<(appliance: EnrollmentRecord) => Done>('submit'),
  submitInverterEnrollment: post<(inverter: EnrollmentRecord & { deviceId: string }) => Done>('submit-inverter'),
  synchEnrollment: post<(appliance: { macAddress: string }) => Done>('synchronise'),
  abortEnrollment: post<(appliance: Appliance) => Done>('abort'),
  sendReportEnrollment: post<(report: object) => Done>('report'),
  /** How to wake an appliance up, as the content management system shows it. */
  getApplianceWakeUpSlides: get<
    (wanted: { reset_gesture?: boolean; update_credentials?: boolean; [detail: string]: any }) => {
      items?: Record<string, unknown>;
    }
  >('wake-up-slides'),
});
