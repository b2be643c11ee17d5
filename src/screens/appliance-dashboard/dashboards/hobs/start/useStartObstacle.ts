import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isActiveUpdating } from '@/screens/enrollment/state/campaigns';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { coilObstacle, coilQuestion, needsOf, type CoilNeeds } from '../model/coilObstacle';
import type { HobProgram } from '../model/HobProgram';
import { takesCoil } from '../model/zoneAddress';
import { isOn, zoneStatus } from '../model/zoneStatus';
import { getCoilStates, getShadow } from '../state/hobFacts';
import { useHob } from '../state/useHob';

/** The translated reason why the active hob can't start any program. */
export function useHobObstacle() {
  const reach = useReach();
  const isLocked = isOn(useParameter('lockStatus'));
  const { macAddress, programs } = useHob();
  const request = useAppSelector((state) => appliancesSlice.selectors.getProgramRequestOf(state, macAddress));
  const isUpdating = useAppSelector(isActiveUpdating);
  if (!canDrive(reach)) return translate(`APPLIANCE_DASHBOARD.${reach}_DESCRIPTION`);
  if (isUpdating) return translate('WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.DESC');
  // Without them it isn't even known which coil has which number.
  if (!programs) return translate(`APPLIANCE_DASHBOARD.${request === 'failed' ? 'NO_PROGRAMS_TITLE' : 'LOADING'}`);
  return isLocked ? translate('IH.OBSTACLES.LOCKED') : undefined;
}

/**
 * The reason why this program can't be started on this coil. The selected coil may have been switched on at the hob
 * meanwhile.
 */
export function useStartObstacle(program: HobProgram | undefined, coil: number | undefined, needs?: CoilNeeds) {
  const hob = useHob();
  const ofHob = useHobObstacle();
  const key = useAppSelector((state) => {
    if (!program) return 'IH.OBSTACLES.NO_PROGRAM';
    if (!takesCoil(program.parameters, hob)) return undefined;
    const needed = needs ?? needsOf(program);
    if (!coil) return coilQuestion(hob, getCoilStates(state), needed);
    return coilObstacle(hob, zoneStatus(getShadow(state)?.parameters, coil), needed);
  });
  return ofHob ?? (key && translate(key));
}
