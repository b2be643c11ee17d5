/*
 * A table with a single read; `holds` demands a payload with `programs`, which is an empty list if
 * it's left out.
 */
import { endpoints, type Body } from './endpoint';
import { get } from './rows';

export const dishwasherEndpoints = endpoints({
  /** The energy label of each program. */
  getEnergyEfficiency: get<(functionalId: string | number) => Body<{ programs: unknown[] }>>(
    'energy-efficiency/:functionalId',
    { holds: { payload: { programs: [] } } },
  ),
});
