import { endpoints, type Body } from './endpoint';
import type { CheckEnrollmentScope, EnrollmentCheck, Submitted } from './records/EnrollmentCheck';
import type { EnrollmentRecord } from './records/EnrollmentRecord';
import type { WakeUpQuery, WakeUpSlides } from './records/WakeUpSlides';
import { get, notInDemo, post, type Done } from './rows';
import { demanded } from './shape';

type Appliance = { macAddress: string; serialNumber: string };

/** Adding appliances to an account. */
export const enrollmentEndpoints = endpoints({
  /** Finds an appliance and its owner, by its serial number or MAC address. */
  checkEnrollment: get<(wanted: Partial<Appliance> & { scope: CheckEnrollmentScope }) => Body<EnrollmentCheck>>(
    'check',
    {
      holds: { payload: demanded({}) },
    },
  ),
  submitEnrollment: post<(appliance: EnrollmentRecord) => Submitted>('submit'),
  submitInverterEnrollment: post<(inverter: EnrollmentRecord & { deviceId: string }) => Submitted>('submit-inverter'),
  synchEnrollment: post<(appliance: { macAddress: string }) => Done>('synchronise', notInDemo),
  abortEnrollment: post<(appliance: Appliance) => Done>('abort'),
  sendReportEnrollment: post<(report: object) => Done>('report'),
  /** Instructions for starting the pairing mode, from the content management system. */
  getApplianceWakeUpSlides: get<(wanted: WakeUpQuery) => { items?: WakeUpSlides }>('wake-up-slides'),
});
