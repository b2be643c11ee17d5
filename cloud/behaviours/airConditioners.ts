/*
 * Simulates an air conditioner that is switched on and off, moves its measured values towards the
 * chosen ones minute by minute, and can clean itself for a set time. A start fixes the cleaning
 * minutes, the drifts count them down, and the last one switches the appliance off.
 */
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, switched, towards } from '../appliances/usualBehaviours';

const SELF_CLEAN_MINUTES = 20;
const HOT_CLEAN_MINUTES = 30;
const FAN_MODES = ['5', '6'];
const DRYING_MODES = ['2', '3'];

const atRest = { selfCleaningStatus: '0', selfCleaning56Status: '0', remainingTimeMM: '0' };

/**
 * With both flags on, the 30 minutes win.
 */
const cleaningMinutes = (status: Status) =>
  isOn(status.selfCleaning56Status) ? HOT_CLEAN_MINUTES : isOn(status.selfCleaningStatus) ? SELF_CLEAN_MINUTES : 0;

/** A position for all blades moves each of them. */
function withBlades(values: Status): Status {
  const { all4SidesWindDirection: position = '0' } = values;
  const blades = isOn(position) ? [1, 2, 3, 4].map((side) => [`4SidesWindDirection${side}`, position]) : [];
  return { ...values, ...Object.fromEntries(blades) };
}

function nextMinute(status: Status): Status {
  const { onOffStatus, machMode = '', remainingTimeMM } = status;
  if (!isOn(onOffStatus)) return {};
  // Cleaning goes before climate work, so the temperature stands still meanwhile. From 20,
  // nineteen minutes count down to 1 and the twentieth ends it.
  if (cleaningMinutes(status) > 0)
    return Number(remainingTimeMM) > 1
      ? { remainingTimeMM: String(Number(remainingTimeMM) - 1) }
      : { ...atRest, onOffStatus: '0' };
  if (FAN_MODES.includes(machMode)) return {};
  return {
    ...towards(status, isOn(status.rapidMode) ? 1 : 0.5, {
      tempIndoor: isOn(status['10degreeHeatingStatus']) ? '10' : status.tempSel,
    }),
    ...(DRYING_MODES.includes(machMode) && towards(status, 1, { humidityIndoor: status.humiditySel })),
  };
}

export const behaviours: Behaviours = {
  AC: {
    ...switched,
    atRest,
    // Worked out from the sent values alone: a start without a cleaning flag puts the time back to
    // 0.
    reports: (values) => ({ ...withBlades(values), remainingTimeMM: String(cleaningMinutes(values)) }),
    obeys: withBlades,
    drifts: nextMinute,
  },
};
