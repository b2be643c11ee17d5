import type { ReactNode } from 'react';
import {
  Platform,
  View,
  type AccessibilityActionEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { numberText } from '@/app/core/units';
import { ariaProps } from '../../model/ariaProps';
import { valueAfterKey, type SliderScale } from '../../model/sliderScale';

type KeyEvent = Parameters<NonNullable<ViewProps['onKeyDown']>>[0];

interface AdjustableProps {
  scale: SliderScale;
  value: number;
  /** The value as text for screen readers, where the number alone isn't clear. */
  valueText?: string;
  accessibilityLabel?: string;
  /** Called when the value is changed by keyboard or screen reader. */
  onAdjust: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** Makes the marker of a slider accessible by keyboard and screen reader. */
export function Adjustable(props: AdjustableProps) {
  const { scale, value, accessibilityLabel, onAdjust, style, children } = props;
  // Without a text an iPhone reads out a share of the range, which is wrong unless that begins at 0.
  const { valueText = Platform.OS === 'ios' ? numberText(value, 2) : undefined } = props;

  const press = (key: string) => {
    const changed = valueAfterKey(scale, value, key);
    if (changed !== undefined && changed !== value) onAdjust(changed);
    return changed !== undefined;
  };

  return (
    <View
      {...ariaProps({
        accessible: true,
        accessibilityRole: 'adjustable',
        accessibilityLabel,
        accessibilityValue: { min: scale.min, max: scale.max, now: value, text: valueText },
      })}
      tabIndex={0}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        press(nativeEvent.actionName === 'increment' ? 'ArrowUp' : 'ArrowDown')
      }
      onKeyDown={(event: KeyEvent) => {
        // Otherwise the page would scroll.
        if (press(event.nativeEvent.key)) event.preventDefault();
      }}
      style={style}
    >
      {children}
    </View>
  );
}
