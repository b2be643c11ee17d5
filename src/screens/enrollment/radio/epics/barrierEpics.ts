/*
 * Decides whether the person can go on to the Bluetooth search or must first see a page about what
 * is missing. One epic asks for access, stores the resulting status, starts watching the adapter
 * and opens either a barrier page or the target. The other polls the location service and opens
 * its page once it's off.
 */
import { catchError, concat, concatMap, defer, first, of, switchMap, tap, timeout, timer } from 'rxjs';
import { silently } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { isSP } from '@/appliances/model/ApplianceType';
import { NEEDS_LOCATION_FOR_BLUETOOTH } from '@/platform/platformFlags';
import { whileEnrolling } from '../../epics/whileEnrolling';
import { enrollmentSelectors } from '../../state/enrollmentSlice';
import { BleManagerService } from '../BleManagerService';
import { lacksLocation } from '../lacksLocation';
import { BleState } from '../model/BleState';
import { mqttLogger } from '../mqttLogger';
import { easyEnrollSlice, type BarrierTarget } from '../state/easyEnrollSlice';
import { attemptEnds } from './attemptEnds';

/** Long enough for the person to answer the permission dialog. */
const ACCESS_TIMEOUT_MS = 60_000;
const LOCATION_EVERY_MS = 2000;

const { actions } = easyEnrollSlice;

const barriers = ['BleActivation', 'BleFailureOnEnrollment', 'NoGpsOnEnrollment'] as const;

/**
 * The order matters. A missing permission points to location only on platforms that need it for
 * Bluetooth; all other states except PoweredOn, such as Unsupported, are a general failure.
 * Location is looked up last, when the adapter itself is ready.
 */
async function barrierFor(state: BleState) {
  if (state === BleState.PoweredOff) return 'BleActivation';
  if (state === BleState.Unauthorized && NEEDS_LOCATION_FOR_BLUETOOTH) return 'NoGpsOnEnrollment';
  if (state !== BleState.PoweredOn) return 'BleFailureOnEnrollment';
  return (await lacksLocation()) ? 'NoGpsOnEnrollment' : undefined;
}

function leadOn(
  from: string | undefined,
  barrier: (typeof barriers)[number] | undefined,
  target: BarrierTarget['navigation'],
) {
  const to = barrier ?? target;
  // The access dialog may stay open for up to a minute, so nothing is opened if the person has
  // moved to another page meanwhile. A barrier that still applies also stays: from BleActivation
  // with the adapter still off, both names are equal.
  if (to === from || NavigationService.getCurrentRouteName() !== from) return;
  // Replaces a barrier page that is open, so that "back" doesn't lead to it.
  const open = barriers.some((page) => page === from) ? NavigationService.replace : NavigationService.navigate;
  open(to);
}

export const bleCheckBarrierEpic = whileEnrolling(
  'bleCheckBarrierEpic',
  actions.bleCheckBarrier,
  ({ payload }, state) => {
    // Read before access is requested, for comparison in `leadOn` afterwards.
    const from = NavigationService.getCurrentRouteName();
    const usualTarget = isSP(enrollmentSelectors.getApplianceTypeName(state)) ? 'BleRadarAccessory' : 'BleRadarStatus';
    const checked$ = defer(() => BleManagerService.getInstance().requestAccess()).pipe(
      timeout(ACCESS_TIMEOUT_MS),
      catchError((error: unknown) => {
        mqttLogger('[bleCheckBarrier] Bluetooth cannot be used', error);
        return of(BleState.Unsupported);
      }),
      switchMap((status) =>
        concat(
          [actions.setBleStatus(status), actions.initBle()],
          silently(
            defer(() => barrierFor(status)).pipe(
              tap((barrier) => leadOn(from, barrier, payload?.navigation ?? usualTarget)),
            ),
          ),
        ),
      ),
    );
    // A refusal or timeout becomes Unsupported within `checked$`, so the loading flag is still
    // cleared in order. Errors after that are left to `onFailure`.
    return concat([actions.setBleCheckLoading(true)], checked$, [actions.setBleCheckLoading(false)]);
  },
  { until: [actions.cleanBle], onFailure: () => [actions.setBleCheckLoading(false)] },
);

/**
 * `concatMap` lets one check finish before the next begins. With a route in the payload, a missing
 * location counts only while that page is open; until then polling goes on. The first match ends
 * it.
 */
export const checkGpsServiceEpic = whileEnrolling(
  'checkGpsServiceEpic',
  actions.checkGpsService,
  ({ payload }) =>
    silently(
      timer(0, LOCATION_EVERY_MS).pipe(
        concatMap(lacksLocation),
        first((isOff) => isOff && (!payload || payload.route === NavigationService.getCurrentRouteName())),
        // "Back" would only lead to a search that opens it again.
        tap(() => NavigationService.replace('NoGpsOnEnrollment')),
      ),
    ),
  { until: [actions.stopCheckGpsService, actions.cleanBle, ...attemptEnds] },
);
