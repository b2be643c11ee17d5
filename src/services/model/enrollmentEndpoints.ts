import { endpoints, type Body } from './endpoint';
import type { CheckEnrollmentScope, EnrollmentCheck, Submitted } from './records/EnrollmentCheck';
import type { EnrollmentRecord } from './records/EnrollmentRecord';
import type { WakeUpQuery, WakeUpSlides } from './records/WakeUpSlides';
import { get, notInDemo, post, type Done } from './rows';

type Appliance = { macAddress: string; serialNumber: string };

/** Appliances on their way into an account. */
export const enrollmentEndpoints = endpoints({
  /** What an appliance is and whose, by either of its numbers. */
  checkEnrollment: get<(wanted: Partial<Appliance> & { scope: CheckEnrollmentScope }) => Body<EnrollmentCheck>>(
    'check',
    {
      holds: { payload: {} },
    },
  ),
  submitEnrollment: post<(appliance: EnrollmentRecord) => Submitted>('submit'),
  submitInverterEnrollment: post<(inverter: EnrollmentRecord & { deviceId: string }) => Submitted>('submit-inverter'),
  synchEnrollment: post<(appliance: { macAddress: string }) => Done>('synchronise', notInDemo),
  abortEnrollment: post<(appliance: Appliance) => Done>('abort'),
  sendReportEnrollment: post<(report: object) => Done>('report'),
  /** How to wake an appliance up, as the content management system shows it. */
  getApplianceWakeUpSlides: get<(wanted: WakeUpQuery) => { items?: WakeUpSlides }>('wake-up-slides'),
});
