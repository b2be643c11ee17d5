/*
 * Reads the scale's capacity, stored in grams, and converts it to the user's mass unit. Changing
 * the unit thus leaves the stored value alone: 8000 g becomes 8 kg or 17.6367 lb.
 */
import { useAppSelector } from '@/app/core/hooks';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { hubsSlice } from '../../state/hubsSlice';
import { convertGramsTo } from '../model/mass';

export function useMaxCapacityVirtualScale() {
  const baseValue = useAppSelector(hubsSlice.selectors.getMaxCapacityVSWidget);
  const unitSymbol = useAppSelector(widgetsSlice.selectors.getMeasureUnitsWidget).mass;
  return { maxLoadCapacity: convertGramsTo({ baseValue, targetUnit: unitSymbol }), unitSymbol };
}
