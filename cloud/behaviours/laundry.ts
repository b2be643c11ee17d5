/*
 * Simulates washers, washer-dryers and dryers as programs made of weighted phases. `phases` picks
 * the parts that the chosen options call for, while `reacts` turns events such as an opened door,
 * a full tank or the start of the spin into changes of mode. A laundry centre reuses the washing
 * and drying behaviours as two units.
 */
import { washerDryers, washingMachines } from '@/appliances/catalogue/families/washers';
import { LaundryFlag } from '@/appliances/model/laundryStatus';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { MachineMode } from '@/appliances/model/machineModes';
import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import { laundryMinutes, minutesIn } from '../appliances/programMinutes';
import { isOn, phases, withPrograms } from '../appliances/usualBehaviours';

const { SELECTION_MODE, EXECUTION_MODE, PAUSE_MODE, END_MODE, ERROR_MODE } = MachineMode;
const { DOOR_OPEN, WATER_TANK_FULL } = LaundryFlag;

/**
 * The code of the spin phase, read from a list made with that phase alone, for `reacts` to compare
 * with.
 */
const SPIN = phases('washing', { SPIN: 1 })[0]?.[0];
const AWAKE = { goodNight: '0', nightWashStatus: '0' };

const washing: Behaviour = {
  ...withPrograms,
  atRest: { ...withPrograms.atRest, ...AWAKE },
  /** With the night option it pauses before the spin phase until it's resumed. */
  reacts(changes, { machMode, prPhase, goodNight, nightWashStatus }) {
    if (machMode !== EXECUTION_MODE || prPhase !== SPIN || ![goodNight, nightWashStatus].some(isOn)) return undefined;
    // A changed phase means that the spin has just begun, so it pauses. Another change while the
    // spin runs, such as resuming, clears both night flags.
    return changes.prPhase ? { machMode: PAUSE_MODE, nightWashStatus: '1' } : AWAKE;
  },
  minutes: laundryMinutes,
  phases({ prewash, temp, spinSpeed, steamLevel, dryLevel, dryTime, dryTimeMM }) {
    // Programs without a temperature only rinse, spin or dry.
    const washes = temp !== undefined;
    // At 30 degrees there is no heating phase, at 40 there is. An absent `temp` becomes NaN, which
    // fails the comparison too.
    return phases('washing', {
      WEIGHTING: washes && 3,
      PRE_WASHING: isOn(prewash) && 12,
      HEATING: Number(temp) > 30 && 12,
      WASHING: washes && 45,
      RINSE: (washes || spinSpeed !== undefined) && 25,
      SPIN: isOn(spinSpeed) && 12,
      STEAM: isOn(steamLevel) && 10,
      DRYING: [dryLevel, dryTime, dryTimeMM].some(isOn) && 90,
    });
  },
};

/** The command's `delayTime` is the time until the end; the appliance reports the time until the start. */
const washingUntil: Behaviour = {
  ...washing,
  // With 600 minutes until the end and 120 of program, it reports 480. The minimum of 1 covers a
  // delay shorter than the program.
  reports: (values) =>
    isOn(values.delayTime)
      ? { ...values, delayTime: String(Math.max(1, Number(values.delayTime) - Number(values.remainingTimeMM))) }
      : values,
};

const drying: Behaviour = {
  ...withPrograms,
  minutes: laundryMinutes,
  phases: () => phases('drying', { HEAT_STROKE: 5, DRYING: 85, COOLDOWN: 10 }),
  // The tank is checked before the door, so the error wins if both change at once. Emptying the
  // tank only leads to a pause.
  reacts(changes, { machMode }) {
    if (machMode === ERROR_MODE && changes[WATER_TANK_FULL] === '0') return { machMode: PAUSE_MODE };
    if (machMode === END_MODE && changes[DOOR_OPEN] === '1') return { machMode: SELECTION_MODE };
    if (machMode !== EXECUTION_MODE) return undefined;
    if (changes[WATER_TANK_FULL] === '1') return { machMode: ERROR_MODE };
    return changes[DOOR_OPEN] === '1' ? { machMode: PAUSE_MODE } : undefined;
  },
};

const countingToTheEnd = [...Object.values(washingMachines), ...Object.values(washerDryers)].filter(({ record }) =>
  hasTrait(record.series, 'delaysItsEnd'),
);

export const behaviours: Behaviours = {
  WM: washing,
  WD: washing,
  ...Object.fromEntries(countingToTheEnd.map(({ id }) => [id, washingUntil])),
  TD: drying,
  LC: { units: { WM: washing, TD: drying } },
  NC: {
    ...withPrograms,
    minutes: minutesIn('cycleTime'),
    phases: () => phases('washing', { STEAM: 40, REFRESH: 30, DRYING: 30 }),
  },
};
