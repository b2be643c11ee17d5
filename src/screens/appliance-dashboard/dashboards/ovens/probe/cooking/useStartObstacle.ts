import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useBatteryLevel } from '../components/useProbe';
import { LOW_CHARGE } from '../model/followReading';
import { probeSelectors } from '../state/accessoriesSlice';

const { getLastScanOf, getProbeStatusOf } = probeSelectors;

/** What stands in the way of a start. A cooking is watched for hours, so a low battery does too. */
export function useStartObstacle(id: string) {
  const isHeard = useAppSelector((state) => getLastScanOf(state, id)?.temperature !== undefined);
  const isFaulty = useAppSelector((state) => getProbeStatusOf(state, id) === 'ERROR');
  const needsCharging = (useBatteryLevel(id) ?? 100) <= LOW_CHARGE && isHeard;
  const key = isFaulty && !needsCharging ? 'PROBE.OBSTACLE.FAULT' : isHeard ? undefined : 'PROBE.OBSTACLE.UNHEARD';
  return { obstacle: key && translate(key), needsCharging };
}
