/*
 * Moves an air scanner's dust values towards calm air minute by minute and derives the air quality
 * from the result, while a command can set the dust counter back.
 */
import { pm10Level, pm25Level } from '@/screens/appliance-dashboard/dashboards/climate/air-scanner/model/pmLevels';
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, steady, towards } from '../appliances/usualBehaviours';

const CALM_AIR = { pm2p5: '8', pm10: '13' };

/** Dust settles again over time. While the air is dusty, the total counter grows. */
function nextMinute(status: Status): Status {
  const air = { ...status, ...towards(status, 1, CALM_AIR) };
  const [fine, coarse] = [Number(air.pm2p5), Number(air.pm10)];
  // The worse of the two levels counts, judged after this minute's step.
  return {
    ...air,
    airQuality: String(Math.max(pm25Level(fine), pm10Level(coarse))),
    ...(pm10Level(coarse) > 0 && { dustLevelTotal: String(Number(status.dustLevelTotal) + coarse) }),
  };
}

export const behaviours: Behaviours = {
  AS: {
    ...steady,
    // The flag itself is dropped either way; only one that is on becomes a counter of 0.
    obeys: ({ dustLevelTotalReset, ...sent }) => (isOn(dustLevelTotalReset) ? { ...sent, dustLevelTotal: '0' } : sent),
    drifts: nextMinute,
    isRestless: true,
  },
};
