/*
 * Brings a connected appliance into the cloud in three parts: waiting until the cloud can be
 * reached, submitting the enrollment, and asking whether it has been registered. The parts don't
 * call each other, so the caller decides on their order and on how often to poll. Their progress
 * and failures go to the MQTT log.
 */
import { catchError, defer, EMPTY, map, retry, type Observable } from 'rxjs';
import { env } from '@/app/core/rootConfig';
import { DeviceInfoService } from '@/app/frame/utils/DeviceInfoService';
import { httpClients } from '@/services/httpClients';
import type { EnrollmentRecord } from '@/services/model/records/EnrollmentRecord';
import { mqttLogger } from '../radio/mqttLogger';
import { askAppliancesService, logPollFailure, transactionOf } from './requests';

const PING_INTERVAL_MS = 2000;
const PING_TIMEOUT_MS = 5000;
/**
 * Six pairs of hex digits joined by hyphens; the form with colons doesn't match.
 */
const MAC_ADDRESS = /^[0-9a-f]{2}(-[0-9a-f]{2}){5}$/i;

async function ping() {
  mqttLogger(`ping$: pinging ${env.PING_URL}`);
  const giveUp = new AbortController();
  // Without this a request that hangs would never fail, and `retry` would never get its turn. An
  // attempt that hangs is given up after 5 seconds, and the next one starts 2 seconds later.
  const timer = setTimeout(() => giveUp.abort(), PING_TIMEOUT_MS);
  try {
    // `fetch` rejects only when no response arrives, so an error status such as 500 also counts as
    // reachable.
    await fetch(env.PING_URL, { signal: giveUp.signal });
    mqttLogger(`ping$: pinged ${env.PING_URL} successfully`);
    return true;
  } catch (error) {
    mqttLogger(`ping$: could not ${env.PING_URL} retrying...`);
    // Has to be thrown on, since `retry` only reacts to an error.
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

/** Retries until the cloud can be reached. It has no timeout of its own: the caller has to limit it. */
export const ping$ = () => defer(ping).pipe(retry({ delay: PING_INTERVAL_MS }));

type Submission = Pick<EnrollmentRecord, 'serialNumber' | 'applianceTypeName' | 'coords' | 'brand' | 'modelName'>;

export const submit$ = (appliance: Submission & { macAddress: string }) =>
  defer(() => {
    mqttLogger('Submit enrollment!');
    return httpClients.enrollmentMicroService.submitEnrollment({
      transactionId: transactionOf(appliance.macAddress),
      ...appliance,
      mobileId: DeviceInfoService.getInstance().getUniqueId(),
    });
  });

interface Polled {
  payload?: { appliance?: { status?: unknown; macAddress?: string; firstEnrollmentTBC?: boolean } };
}

/** Asks once whether the appliance is registered. On an error it completes without a value, so polling continues. */
export const poll$ = (macAddress: unknown): Observable<{ applianceOk: boolean; firstEnrollment?: boolean }> =>
  defer(() => {
    const wanted = typeof macAddress === 'string' ? macAddress.trim().toLowerCase() : '';
    if (!MAC_ADDRESS.test(wanted)) throw new Error('poll$ missing required arguments');
    return askAppliancesService(`retrieve-appliance/${wanted}?scope=enrollment`).pipe(
      map(({ data }) => {
        // `Object` turns null or undefined into an empty object, so an empty answer means "not
        // registered yet" instead of an exception.
        const { payload }: Polled = Object(data);
        const { status, macAddress: told, firstEnrollmentTBC } = payload?.appliance ?? {};
        // The status may come as 1 or "1". A missing one becomes NaN and doesn't match. The answer
        // must also name the appliance that was asked for, regardless of case.
        const applianceOk = Number(status) === 1 && told?.trim().toLowerCase() === wanted;
        return { applianceOk, firstEnrollment: firstEnrollmentTBC };
      }),
    );
  }).pipe(
    catchError((error: unknown) => {
      logPollFailure('poll$', error);
      return EMPTY;
    }),
  );
