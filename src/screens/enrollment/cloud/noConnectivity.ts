/*
 * Submits appliances that are enrolled without a connection and asks the cloud whether such a
 * registration has arrived. The requests are built inside `defer`, so nothing is sent before a
 * subscription, and a new subscription gets a transaction id with the current time.
 */
import { defer, map, tap } from 'rxjs';
import { DeviceInfoService } from '@/app/frame/utils/DeviceInfoService';
import { httpClients } from '@/services/httpClients';
import type { EnrollmentRecord } from '@/services/model/records/EnrollmentRecord';
import { askAppliancesService, logPollFailure, transactionOf } from './requests';

const client = httpClients.enrollmentMicroService;

type Named = Pick<EnrollmentRecord, 'serialNumber' | 'applianceTypeName' | 'brand' | 'modelName'>;

export const submitInverter$ = (inverter: Named & { deviceId: string }) =>
  defer(() => client.submitInverterEnrollment({ transactionId: transactionOf(inverter.serialNumber), ...inverter }));

export const submit$ = ({
  connectivity,
  series,
  ...named
}: Named & Pick<EnrollmentRecord, 'connectivity' | 'series'>) =>
  defer(() =>
    client.submitEnrollment({
      transactionId: transactionOf(named.serialNumber),
      ...named,
      mobileId: DeviceInfoService.getInstance().getUniqueId(),
      connectivity,
      series,
    }),
  );

/** Asks once whether an appliance without a connection has been registered. */
export const pollNoConnectivity$ = (serialNumber: unknown) =>
  defer(() => {
    // Anything but a string counts as missing, and " AB12 " is asked for as "ab12".
    const wanted = typeof serialNumber === 'string' ? serialNumber.trim().toLowerCase() : '';
    // Thrown inside `defer`, this reaches the subscriber as an error of the stream. The `tap`
    // below logs it but doesn't swallow it.
    if (!wanted) throw new Error('pollNoConnectivity$ missing required arguments');
    return askAppliancesService(`retrieve-appliance-oc/${encodeURIComponent(wanted)}`);
  }).pipe(
    map(({ data }) => ({ applianceOk: data === true })),
    tap({ error: (error: unknown) => logPollFailure('pollNoConnectivity$', error) }),
  );
