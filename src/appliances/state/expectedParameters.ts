import type { AppState } from '@/app/core/AppState';
import type { ShadowParameters } from '../model/Appliance';
import { appliancesSlice } from './appliancesSlice';

const { getAppliance, getCommandUnderWayOf, getWishesOf } = appliancesSlice.selectors;

/**
 * What the appliance reports, but with the settings that are still on their way to it. Whatever sends or shows unchanged
 * values has to read them here: the old ones would undo what the person has just chosen.
 */
export function expectedParameters(state: AppState, macAddress: string): ShadowParameters | undefined {
  const reported = getAppliance(state, macAddress)?.lastShadow?.parameters;
  const wishes = Object.values(getWishesOf(state, macAddress) ?? {});
  const chosen = wishes.flatMap((wish) => (wish && wish.stage !== 'failed' ? [[wish.name, wish.value] as const] : []));
  const underWay = Object.entries(getCommandUnderWayOf(state, macAddress)?.parameters ?? {});
  const expected = [...underWay, ...chosen].map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]);
  return expected.length > 0 ? { ...reported, ...Object.fromEntries(expected) } : reported;
}
