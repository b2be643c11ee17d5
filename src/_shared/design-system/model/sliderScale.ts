// These functions also run on the UI thread while a finger moves, hence the "worklet" directives.

export interface SliderScale {
  min: number;
  max: number;
  step: number;
}

/** A valid scale, even if an appliance reports invalid bounds. */
export function sliderScale({ min, max, step }: Partial<SliderScale>): SliderScale {
  const low = Number.isFinite(min) ? min! : 0;
  const high = Number.isFinite(max) ? Math.max(low, max!) : low;
  return { min: low, max: high, step: step! > 0 && step !== Infinity ? step! : 1 };
}

/** The value of the scale that is closest to a number. NaN becomes the lowest value. */
export function nearestValue({ min, max, step }: SliderScale, value: number): number {
  'worklet';
  if (!(value > min)) return min;
  if (value >= max) return max;
  // Removes floating-point errors: 0.1 + 0.2 isn't exactly 0.3.
  const exact = Number((min + Math.round((value - min) / step) * step).toFixed(6));
  return Math.min(exact, max);
}

/** The next value of the scale above or below a number, which may lie between its steps or beyond its ends. */
export function steppedValue(scale: SliderScale, value: number, direction: 1 | -1): number {
  const nearest = nearestValue(scale, value);
  return (nearest - value) * direction > 0 ? nearest : nearestValue(scale, nearest + direction * scale.step);
}

/** The relative position of a value on the scale, from 0 to 1. */
export function shareOnScale({ min, max }: SliderScale, value: number): number {
  'worklet';
  return max > min ? Math.max(0, Math.min((value - min) / (max - min), 1)) : 0;
}

/** The slider's value after a key press; undefined for a key that sliders don't handle. */
export function valueAfterKey(scale: SliderScale, value: number, key: string): number | undefined {
  const steps: Readonly<Record<string, number>> = {
    ArrowUp: 1,
    ArrowRight: 1,
    ArrowDown: -1,
    ArrowLeft: -1,
    PageUp: 10,
    PageDown: -10,
    End: Infinity,
    Home: -Infinity,
  };
  return key in steps ? nearestValue(scale, value + steps[key]! * scale.step) : undefined;
}
