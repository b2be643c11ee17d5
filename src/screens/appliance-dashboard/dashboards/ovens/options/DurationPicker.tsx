/*
 * Picks a duration on one wheel or on two, for a large and a small unit. Both wheels are derived
 * from the offer and the current `value`, and each turn reports a whole duration, not just the
 * part that was turned. `unit` only changes the labels; no number is converted.
 */
import { StyleSheet, View } from 'react-native';
import { numbersOf, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { hoursFirst } from '@/_shared/kuv-ui/components/pickers/hoursFirst';
import { useTurnStart } from '@/_shared/kuv-ui/components/pickers/useTurnStart';
import { translate } from '@/app/core/translate';
import { durationWheels, largeOf, smallOf, withLarge, withSmall } from './model/durationWheels';
import type { Offer } from '@/appliances/model/offers';

interface DurationPickerProps {
  /** In the same unit as `range`. */
  value: number;
  onChange: (duration: number) => void;
  range: NumberRange | Offer;
  unit?: keyof typeof wheelNames;
  /** "90 min" in place of "1 h 30 min". */
  isOneWheel?: boolean;
}

/**
 * The large unit comes first, as the component takes the names by position.
 */
const wheelNames = { minutes: ['HOURS', 'MINUTES'], seconds: ['MINUTES', 'SECONDS'] } as const;

/**
 * `styles` is declared further down, so this may only be called while rendering, not while the
 * module loads.
 */
const wheel = (name: string, numbers: Offer) => ({
  accessibilityLabel: translate(`KUV_UI.PICKER.${name}`),
  unit: translate(`KUV_UI.PICKER.SHORT.${name}`),
  data: numbers.map((value) => ({ value, label: String(value) })),
  style: styles.wheel,
});

/** The wheels can only be combined to a duration within the range. */
export function DurationPicker({ value, onChange, range, unit = 'minutes', isOneWheel }: DurationPickerProps) {
  // A range is spelled out into its numbers; an offer is a list already, so the code below handles
  // lists only.
  const offer = 'max' in range ? numbersOf(range) : range;
  const { large, small } = durationWheels(offer, value);
  // The large wheel turns from `startOf()`, the small one from `value`.
  const startOf = useTurnStart(value, (earlier) => withLarge(offer, earlier, largeOf(value)));
  const [largeName, smallName] = wheelNames[unit];
  // A single wheel carries the whole duration in the small unit, so 90 stays 90. It's also used if
  // the large wheel could only show 0.
  return (
    <View style={[styles.row, hoursFirst]}>
      {isOneWheel || large.every((number) => number === 0) ? (
        <NumberWheel {...wheel(smallName, offer)} value={value} onChange={onChange} />
      ) : (
        <>
          <NumberWheel
            {...wheel(largeName, large)}
            value={largeOf(value)}
            onChange={(turned) => onChange(withLarge(offer, startOf(), turned))}
          />
          <NumberWheel
            {...wheel(smallName, small)}
            value={smallOf(value)}
            onChange={(turned) => onChange(withSmall(value, turned))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, wheel: { flex: 1 } });
