/*
 * Derives the whole load from the garments' counts and the stored capacity. Both are converted to
 * the same unit before they are compared: five pieces of 200 g against 8000 g are 1 and 8 kg, so
 * 12.5 % and REGULAR.
 */
import { gramsOf, type Garment } from '../model/Garment';
import { getCurrentLoadPercentage, loadStatusOf, type Load } from '../model/load';
import { convertGramsTo } from '../model/mass';
import { useMaxCapacityVirtualScale } from './useMaxCapacityVirtualScale';

export function useLoad(garments: readonly Garment[]): Load {
  const { maxLoadCapacity, unitSymbol } = useMaxCapacityVirtualScale();
  const currentLoad = convertGramsTo({ baseValue: gramsOf(garments), targetUnit: unitSymbol });
  const percentage = getCurrentLoadPercentage(currentLoad, maxLoadCapacity);
  return { currentLoad, maxLoadCapacity, unitSymbol, percentage, status: loadStatusOf(percentage) };
}
