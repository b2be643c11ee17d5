import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { coilObstacle, needsOf, type CoilNeeds } from '../model/coilObstacle';
import type { HobProgram } from '../model/HobProgram';
import { takesCoil } from '../model/zoneAddress';
import { isOn, zoneStatus } from '../model/zoneStatus';
import { getShadow } from '../state/hobFacts';
import { useHob } from '../state/useHob';

/** Why the open hob takes no start at all, in a sentence. */
export function useHobObstacle() {
  const reach = useReach();
  const isLocked = isOn(useParameter('lockStatus'));
  if (!canDrive(reach)) return translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`);
  return isLocked ? translate('IH.OBSTACLES.LOCKED') : undefined;
}

/** Why this program can't start on this coil now. A chosen coil may have been switched on at the hob meanwhile. */
export function useStartObstacle(program: HobProgram | undefined, coil: number | undefined, needs?: CoilNeeds) {
  const hob = useHob();
  const ofHob = useHobObstacle();
  const key = useAppSelector((state) => {
    if (!program) return 'IH.OBSTACLES.NO_PROGRAM';
    if (!takesCoil(program.parameters, hob)) return undefined;
    if (!coil) return 'IH.COMMON.COIL_DESC';
    return coilObstacle(hob, zoneStatus(getShadow(state)?.parameters, coil), needs ?? needsOf(program));
  });
  return ofHob ?? (key && translate(key));
}
