import type { ReactNode } from 'react';
import { View, type AccessibilityActionEvent, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { ariaProps } from '../../model/ariaProps';
import { valueAfterKey, type SliderScale } from '../../model/sliderScale';

type KeyEvent = Parameters<NonNullable<ViewProps['onKeyDown']>>[0];

interface AdjustableProps {
  scale: SliderScale;
  value: number;
  /** The value as it's read out, where the number alone doesn't tell. */
  valueText?: string;
  accessibilityLabel?: string;
  /** Called with the value that a key or a screen reader asks for. */
  onAdjust: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** What makes the marker of a slider usable without a finger. */
export function Adjustable(props: AdjustableProps) {
  const { scale, value, valueText, accessibilityLabel, onAdjust, style, children } = props;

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
        // The page would scroll.
        if (press(event.nativeEvent.key)) event.preventDefault();
      }}
      style={style}
    >
      {children}
    </View>
  );
}
