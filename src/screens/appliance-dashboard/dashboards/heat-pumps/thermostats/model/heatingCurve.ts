import { numberOf } from '@/app/core/units';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { RoomMode } from '../../model/roomMode';

type Values = { readonly [Name in ParameterName]?: string };

interface Curve {
  lowWater: number;
  highWater: number;
  lowOutdoor: number;
  highOutdoor: number;
}

/** Defaults for values that the heat pump doesn't report: two cooling curves, followed by two heating curves. */
const usual: readonly (readonly [lowWater: number, highWater: number, lowOutdoor: number, highOutdoor: number])[] = [
  [5, 18, 20, 30],
  [5, 20, 20, 30],
  [35, 55, -5, 15],
  [25, 45, -5, 15],
];

export const getParam = (values: Values, name: ParameterName, fallback: number) => numberOf(values[name]) ?? fallback;

/** A zone's water temperature by outdoor temperature. */
export function curveOf(values: Values, idZone: string, mode: RoomMode): Curve {
  const number = (idZone === '1' ? 1 : 2) + (mode === RoomMode.HEAT ? 2 : 0);
  const [lowWater, highWater, lowOutdoor, highOutdoor] = usual[number - 1]!;
  return {
    lowWater: getParam(values, `lowWaterTempCurve${number}`, lowWater),
    highWater: getParam(values, `highWaterTempCurve${number}`, highWater),
    lowOutdoor: getParam(values, `lowOutdoorTempCurve${number}`, lowOutdoor),
    highOutdoor: getParam(values, `highOutdoorTempCurve${number}`, highOutdoor),
  };
}

const MOST_STEPS = 5;

/** An axis's labels in equal steps, in ascending order. If that isn't possible, only the two bounds. */
export function generateLabelX(low: number, high: number): string[] {
  const span = high - low;
  const step = [5, 10, 20, 1].find((size) => span % size === 0 && span / size <= MOST_STEPS) ?? span;
  const count = step > 0 ? span / step : 0;
  return Array.from({ length: count + 1 }, (_, index) => String(low + index * step));
}

const AT_REST = ['-10', '-5', '0', '5', '10', '15'];

/** The curve as a straight line across the labels; horizontal while the heat pump is off. */
export function curvePoints({ lowWater, highWater, lowOutdoor, highOutdoor }: Curve, isRunning: boolean) {
  const labels = isRunning ? generateLabelX(lowOutdoor, highOutdoor) : AT_REST;
  const along = (index: number) => (labels.length > 1 ? index / (labels.length - 1) : 0);
  return labels.map((label, index) => ({
    label,
    x: along(index) * 100,
    y: isRunning ? lowWater + along(index) * (highWater - lowWater) : 0,
  }));
}
