import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useBatteryLevel } from '../components/useProbe';
import { LOW_CHARGE } from '../model/followReading';
import { probeSelectors } from '../state/accessoriesSlice';

const { getLastScanOf, getProbeStatusOf } = probeSelectors;

/** The reason why cooking can't be started. This includes a low battery, as it has to last for hours. */
export function useStartObstacle(id: string) {
  const isHeard = useAppSelector((state) => getLastScanOf(state, id)?.temperature !== undefined);
  const isFaulty = useAppSelector((state) => getProbeStatusOf(state, id) === 'ERROR');
  const needsCharging = (useBatteryLevel(id) ?? 100) <= LOW_CHARGE && isHeard;
  const key = isFaulty && !needsCharging ? 'PROBE.OBSTACLE.FAULT' : isHeard ? undefined : 'PROBE.OBSTACLE.UNHEARD';
  return { obstacle: key && translate(key), needsCharging };
}
