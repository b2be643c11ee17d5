import { without } from '@/programs/engine/model/values';
import type { AcValues } from '../../model/AcValues';
import { ALL_BLADES, bladeParameter, BLADES, windTypeOf } from '../../model/blades';

/** A schedule stores either the shared blade position or individual ones, never both. */
export function scheduledValues(values: AcValues): AcValues {
  return without(values, ...(windTypeOf(values) === '1' ? BLADES.map(bladeParameter) : [ALL_BLADES]));
}
