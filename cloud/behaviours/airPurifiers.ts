import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, switched, towards } from '../appliances/usualBehaviours';

/** By level. A custom session has its own length. */
const sessionMinutes: Status = { 1: '60', 2: '60', 3: '30' };
const humidityAims: Status = { 1: 'humiditySelLow', 2: 'humiditySelMed', 3: 'humiditySelHigh' };
/** By mode: the micrograms of fine dust that it takes out of a cubic metre in a minute. */
const cleaningRates: Record<string, number> = { 1: 0.5, 2: 1, 4: 3 };
/** Fine dust from which the air is moderate, poor and very poor. */
const AIR_STEPS = [10, 25, 50];
const CLEAN_AIR = { pm2p5: '4', pm10: '7' };

const noSession = { aromaStatus: '0', aromaTimeLeft: '0' };
const atRest = { ...noSession, humidificationStatus: '0' };

function obeys(sent: Status, status: Status): Status {
  if (sent.onOffStatus === '0') return { ...sent, ...atRest };
  if (sent.aromaStatus === undefined) return sent;
  if (!isOn(sent.aromaStatus)) return { ...sent, ...noSession };
  return {
    aromaTimeLeft: sessionMinutes[sent.aromaStatus] ?? sent.aromaDuration ?? status.aromaDuration ?? '0',
    ...sent,
  };
}

function nextMinute(status: Status): Status {
  const { onOffStatus, machMode = '', aromaStatus, aromaTimeLeft, humidificationStatus = '', humidityIndoor } = status;
  if (!isOn(onOffStatus)) return {};
  const dust = towards(status, cleaningRates[machMode] ?? 1, CLEAN_AIR);
  const aim = status[humidityAims[humidificationStatus] ?? ''];
  return {
    ...dust,
    ...(dust.pm2p5 !== status.pm2p5 && {
      airQuality: String(AIR_STEPS.filter((step) => Number(dust.pm2p5) >= step).length),
    }),
    ...(Number(aim) > Number(humidityIndoor) && towards(status, 1, { humidityIndoor: aim })),
    ...(isOn(aromaStatus) &&
      (Number(aromaTimeLeft) > 1 ? { aromaTimeLeft: String(Number(aromaTimeLeft) - 1) } : noSession)),
  };
}

export const behaviours: Behaviours = { AP: { ...switched, atRest, obeys, drifts: nextMinute }, VE: switched };
