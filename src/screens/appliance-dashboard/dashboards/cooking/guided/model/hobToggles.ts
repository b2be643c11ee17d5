import type { GuidedCookingEntry } from '@/services/model/records/guidedCooking';
import type { Hob } from '../../../hobs/model/Hob';
import type { Answers } from './choices';

type Equipment = Pick<Hob, 'hasProbe' | 'sensorValues'>;

export const hasSensor = ({ sensorValues }: Equipment) => sensorValues?.some((value) => Number(value) > 0) ?? true;

function toggleOf(allowed: readonly boolean[] | undefined, wish: boolean) {
  const isFixed = allowed?.length === 1;
  return { isOn: isFixed ? allowed.includes(true) : wish, isFixed };
}

/**
 * The state of the two switches, and whether the service and the hob let the person change them. The sensor is on by
 * default.
 */
export const hobToggles = ({ probe, sensorInCoil }: GuidedCookingEntry, hob: Equipment, wishes: Answers) => ({
  probe: toggleOf(hob.hasProbe ? probe : [false], wishes.probe ?? false),
  sensorInCoil: toggleOf(
    hasSensor(hob) ? sensorInCoil : [false],
    wishes.sensorInCoil ?? !!sensorInCoil?.includes(true),
  ),
});
