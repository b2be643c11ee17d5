/*
 * Simulates ovens and microwaves on a shared base that differs in the unit of `prTime`: minutes
 * for one, seconds for the other. Commands pass through `obeys`, which may restart the countdown.
 * After that, `reacts` handles steps, probe, steam and door, and `drifts` moves the temperatures.
 * The probe links the two: `coreDrift` warms the core until `probeReaction` sees the target
 * reached and cuts the program short.
 */
import { MachineMode } from '@/appliances/model/machineModes';
import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { stepReaction } from '../appliances/ovenSteps';
import { minutesIn } from '../appliances/programMinutes';
import { isOn, phases, towards, withPrograms } from '../appliances/usualBehaviours';

const KITCHEN_DEGREES = '22';
const PREHEATING = '1';
/** The usual length of preheating. In a short program it takes a fifth of the time. */
const PREHEAT_MINUTES = 8;

const isRunning = ({ machMode }: Status) => machMode === MachineMode.EXECUTION_MODE;
const usesSteam = ({ prCode }: Status) => Number(prCode) >= 49 && Number(prCode) <= 53;
const usesProbe = (status: Status) =>
  isRunning(status) && isOn(status.tempSelEmployedProbe1) && isOn(status.idAvailableProbe1);

/** `perMinute` is how many units of `prTime` make a minute. A new `prTime` during cooking counts from now. */
const cooking = (perMinute: number): Behaviour => ({
  ...withPrograms,
  atRest: { ...withPrograms.atRest, recipeId: 'NULL' },
  minutes: minutesIn('prTime', perMinute),
  phases({ preheatStatus, prTime }) {
    // With 60 minutes, preheating takes 800 / 60, about 13 percent. With 20 minutes it would be
    // 40, so the cap of 20 applies. The 1 avoids a division by zero when there is no time.
    const share = Math.min(20, (100 * PREHEAT_MINUTES * perMinute) / (Number(prTime) || 1));
    return phases('cooking', { PREHEATING: isOn(preheatStatus) && share, COOKING: 100 - share });
  },
  obeys(parameters, { prTime, remainingTimeMM }) {
    // Only a time that differs from the present one restarts the countdown, so repeating the old
    // value doesn't prolong the program. At 60 units a minute, 90 becomes 2 minutes.
    const hasNewTime = isOn(remainingTimeMM) && isOn(parameters.prTime) && parameters.prTime !== prTime;
    const minutes = Math.ceil(Number(parameters.prTime) / perMinute);
    return hasNewTime ? { ...parameters, remainingTimeMM: String(minutes) } : parameters;
  },
});

/** Uses the first available probe, ends the program at its target temperature, and then releases the probe. */
function probeReaction(status: Status): Status {
  const { idEmployedProbe1: id, tempEmployedProbe1: core, tempSelEmployedProbe1: target } = status;
  // A paused program still has time left, so it keeps its probe. The probe is released once no
  // time remains.
  if (!usesProbe(status)) {
    const isOver = isOn(id) && !isOn(status.remainingTimeMM);
    const unused = isOn(status.connectionStatusEmployedProbe1) ? KITCHEN_DEGREES : '0';
    return isOver ? { idEmployedProbe1: '0', tempSelEmployedProbe1: '0', tempEmployedProbe1: unused } : {};
  }
  // At the target the time left drops to one minute, not zero, so the program still ends through
  // its countdown. The check for more than 1 keeps this from repeating.
  return {
    ...(!isOn(id) && { idEmployedProbe1: status.idAvailableProbe1 }),
    ...(!isOn(core) && { tempEmployedProbe1: KITCHEN_DEGREES }),
    ...(Number(core) >= Number(target) && Number(status.remainingTimeMM) > 1 && { remainingTimeMM: '1' }),
  };
}

/**
 * The core stays as it is during preheating, and then rises by at most 3 degrees a drift.
 */
const coreDrift = (status: Status): Status =>
  usesProbe(status) && status.prPhase !== PREHEATING
    ? towards(status, 3, { tempEmployedProbe1: status.tempSelEmployedProbe1 })
    : {};

function steamReaction(changes: Status, status: Status): Status {
  if (isOn(changes.waterDischargeStatus)) return { waterDischargeStatus: '0', residualWaterStatus: '0' };
  return isRunning(status) && usesSteam(status) ? { residualWaterStatus: '1' } : {};
}

export const behaviours: Behaviours = {
  OV: {
    ...cooking(1),
    atRest: { ...cooking(1).atRest, steps: '', prStep: '0' },
    // The probe gets its turn only when no step reaction applies. Steam is handled in both cases.
    reacts: (changes, status) => ({
      ...((isRunning(status) && stepReaction(status)) || probeReaction(status)),
      ...steamReaction(changes, status),
    }),
    drifts: (status) => ({
      ...towards(status, 25, { temp: isRunning(status) ? status.tempSel : KITCHEN_DEGREES }),
      ...coreDrift(status),
    }),
  },
  MW: {
    ...cooking(60),
    startsOver: true,
    // An open door pauses a running program before the probe is looked at.
    reacts: ({ doorStatus }, status) =>
      isOn(doorStatus) && isRunning(status) ? withPrograms.states.paused : probeReaction(status),
    drifts: coreDrift,
  },
};
