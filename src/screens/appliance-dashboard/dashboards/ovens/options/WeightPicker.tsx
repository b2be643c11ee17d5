/*
 * Shows a wheel of weights in grams, built from either a range or a ready list.
 */
import { numbersOf, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { translate } from '@/app/core/translate';
import type { Offer } from '@/appliances/model/offers';

interface WeightPickerProps {
  /** Grams. */
  value: number;
  onChange: (grams: number) => void;
  range: NumberRange | Offer;
}

/**
 * An `Offer` is an array and has no `max`, which tells the two forms apart. A list such as [100,
 * 250] is used as it is, while a range is first expanded to its numbers.
 */
export const WeightPicker = ({ range, ...wheel }: WeightPickerProps) => (
  <NumberWheel
    {...wheel}
    data={('max' in range ? numbersOf(range) : range).map((value) => ({ value, label: String(value) }))}
    unit="g"
    accessibilityLabel={translate('COOKING_OPTIONS.WEIGHT')}
  />
);
