import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { timer } from 'rxjs';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { HeldKey } from '@/_shared/design-system/components/taps/HeldKey';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

export interface RemoteKeyProps {
  /** The accessibility label. */
  label: string;
  /** Either an icon or a text is shown. */
  icon?: AnyIcon;
  text?: string;
  onPress: () => void;
  /**
   * Acts on release instead of touch. Needed if it opens something, which would otherwise receive the end of the touch.
   */
  actsOnRelease?: boolean;
  /** Repeats the action while it's held. */
  repeats?: boolean;
  isLit?: boolean;
  /** The reason why it's disabled. */
  obstacle?: string;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

const FIRST_REPEAT_MS = 500;
const REPEAT_MS = 180;

/** A button of the remote control. It acts on touch instead of release, like on a real one. */
export function RemoteKey(props: RemoteKeyProps) {
  const { label, icon, text, onPress, actsOnRelease = false, repeats = false, isLit = false, obstacle, style } = props;
  const [isHeld, setIsHeld] = useState(false);
  const pressAgain = useEffectEvent(() => {
    if (!obstacle) onPress();
  });
  useEffect(() => {
    if (!isHeld || !repeats) return;
    const repeating = timer(FIRST_REPEAT_MS, REPEAT_MS).subscribe(() => pressAgain());
    return () => repeating.unsubscribe();
  }, [isHeld, repeats]);

  const color = isHeld || isLit ? colors.solidWhite : colors.mineShaft;
  return (
    <HeldKey
      accessibilityLabel={label}
      isHeld={isHeld}
      isDisabled={!!obstacle}
      disabledReason={obstacle}
      onHold={() => {
        setIsHeld(true);
        if (!actsOnRelease) onPress();
      }}
      onRelease={() => {
        setIsHeld(false);
        if (actsOnRelease) onPress();
      }}
      style={[styles.key, style, (isHeld || isLit) && styles.lit]}
      testID={props.testID}
    >
      {icon && <IconMonochrome name={icon} size="md" color={color} />}
      {!!text && (
        <Typography variant="body_sm_bold" color={color} textAlign="center">
          {text}
        </Typography>
      )}
    </HeldKey>
  );
}

const styles = StyleSheet.create({
  key: { alignItems: 'center', justifyContent: 'center' },
  lit: { backgroundColor: colors.veniceBlu },
});
