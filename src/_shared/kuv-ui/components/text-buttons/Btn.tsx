import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import type { Accessibility } from '@/_shared/design-system/model/ariaProps';

export interface BtnProps extends Accessibility {
  /** Gets the press event. */
  onPress?: () => void;
  disabled?: boolean;
  /** Called by a press on the disabled button, to explain why. */
  onDisablePress?: () => void;
  /** The reason as a text instead, which the app shows itself. */
  disabledReason?: string;
  isForTutorial?: boolean;
  /** The overlay while it's pressed: a light one on dark backgrounds. */
  pressedLayer?: 'neutral' | 'light';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The press element of the older buttons. */
export function Btn(props: BtnProps) {
  const { onPress, disabled = false, onDisablePress, isForTutorial, pressedLayer = 'neutral', style, children } = props;
  const { accessibilityRole, accessibilityLabel, accessibilityHint, accessibilityState } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // In browsers a shadow only works if one style object contains all of its properties.
  const box: ViewStyle = StyleSheet.flatten([styles.button, isForTutorial && styles.inTutorial, style]) ?? {};
  return (
    <CustomPressable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={accessibilityState}
      testID={props.testID ?? 'btn'}
      isDisabled={disabled && !onDisablePress}
      disabledReason={props.disabledReason}
      onPress={(disabled && onDisablePress ? () => onDisablePress() : onPress) ?? ignore}
      style={box}
      pressableStyle={{
        backgroundColor: colors[`kuv_sem_color_stateLayer_${pressedLayer}`],
        borderRadius: box.borderRadius,
      }}
    >
      {children}
    </CustomPressable>
  );
}

const ignore = () => {};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 5,
    borderRadius: 10,
    minHeight: 44,
    maxWidth: '100%',
  },
  inTutorial: { minHeight: 40 },
});
