/*
 * Plays the tank pass, in which an appliance reports the levels of its detergent tanks and can
 * leave again. Membership is read from dvMode in the appliance's status, and nearly everything
 * here first checks it. Furnishing sets the first levels, each started cycle lowers them, and a
 * control request can overwrite them; all three go through one function, which keeps levels and
 * empty flags in step.
 */
import { addDays, format } from 'date-fns';
import { DosivantTank } from '@/appliances/model/laundryStatus';
import { dosivantEndpoints } from '@/services/model/dosivantEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

const tanks = Object.values(DosivantTank);
/** Millilitres. */
const FULL = { A: 1000, B: 500, C: 500, D: 750 };
const AT_FIRST = { A: 720, B: 190, C: 430, D: 410 };
const DOSE = { A: 40, B: 10, C: 10, D: 25 };
const CHANGEOVER_MS = 4000;

const isInPass = ({ status }: HomeAppliance) => status.dvMode === '1';

/**
 * Works out a new level for each tank from its present one and writes levels and flags in one
 * change. The places in tanksStatus follow the order of the tanks. With 30,190,430,410 for A to D,
 * a cycle gives 0,180,420,385: A would be at -10, so it stops at 0 and rtaA becomes '1'.
 */
function fill(appliance: HomeAppliance, levelOf: (tank: DosivantTank, now: number) => number) {
  // Without a status, every tank counts as 0 before the change.
  const before = appliance.status.tanksStatus?.split(',') ?? [];
  const levels = tanks.map((tank, place) => Math.max(0, levelOf(tank, Number(before[place] ?? 0))));
  const flags = tanks.map((tank, place) => [`rta${tank}`, levels[place] ? '0' : '1']);
  appliance.change({ tanksStatus: levels.join(','), ...Object.fromEntries(flags) });
}

export const feature: Feature = ({ homes }) => {
  // Held in memory by appliance object, so a suspension lasts no longer than that object.
  const suspended = new WeakSet<HomeAppliance>();
  const find = (serialNumber: string | undefined, person: Person) =>
    homes.of(person).find((appliance) => appliance.record.serialNumber === serialNumber && isInPass(appliance));

  const handlers: Handlers<typeof dosivantEndpoints> = {
    enrollDosivantSubscription({ person, path }) {
      const appliance = find(path.serialNumber, person);
      if (!appliance) return { payload: {} };
      return {
        payload: {
          salesforceId: person.accountId,
          subscriptionNumber: `TP-${path.serialNumber?.slice(-6)}`,
          isSuspended: suspended.has(appliance),
          nextDelivery: format(addDays(new Date(), 9), 'yyyy-MM-dd'),
        },
      };
    },
    retrieveDosivantMaxTanksLevel: () => ({ payload: FULL }),
    // The answer goes out at once, with the transition marked as started. The appliance stays in
    // the pass until the timer sets dvMode to '0'; from then on it isn't found here and its cycles
    // use up nothing. Because of unref, a pending timer doesn't keep the process running.
    startDosivantDecouple({ person, path }) {
      const appliance = find(path.serialNumber, person);
      // Leaving succeeds even when no appliance has joined.
      if (!appliance) return { payload: {} };
      if (!appliance.isConnected) throw new Refusal(409, { reason: 'OFFLINE' });
      appliance.record.dvTransitionStatus = 'STARTED';
      setTimeout(() => {
        appliance.record.dvTransitionStatus = 'COMPLETED';
        appliance.change({ dvMode: '0' });
      }, CHANGEOVER_MS).unref();
      return { payload: {} };
    },
  };

  return {
    clients: [serve('dosivant', dosivantEndpoints, handlers)],
    furnishAppliance(appliance) {
      if (!isInPass(appliance)) return;
      appliance.record.eepromName ??= 'PASS_4T';
      // A tank already flagged as empty starts at 0, so its flag survives the furnishing.
      fill(appliance, (tank) => (appliance.status[`rta${tank}`] === '1' ? 0 : AT_FIRST[tank]));
    },
    listens: {
      cycleStarted(appliance) {
        if (isInPass(appliance)) fill(appliance, (tank, now) => now - DOSE[tank]);
      },
    },
    controls: {
      'POST appliances/:macAddress/tank-pass'({ body }, { macAddress }) {
        const appliance = homes.find(macAddress);
        if (!appliance || !isInPass(appliance)) throw new Refusal(404, { error: 'No such appliance in the tank pass' });
        // Without isSuspended in the body, the suspension stays as it is.
        if (body.isSuspended) suspended.add(appliance);
        else if (body.isSuspended === false) suspended.delete(appliance);
        // A tank missing from the body keeps its level, while a 0 is taken over and raises its
        // flag.
        fill(appliance, (tank, now) => body[tank] ?? now);
        return { isSuspended: suspended.has(appliance), tanksStatus: appliance.status.tanksStatus };
      },
    },
  };
};
