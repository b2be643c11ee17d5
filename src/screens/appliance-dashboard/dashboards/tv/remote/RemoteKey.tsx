import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { timer } from 'rxjs';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { HeldKey } from '@/_shared/design-system/components/taps/HeldKey';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

export interface RemoteKeyProps {
  /** What it does, for those who don't see its sign. */
  label: string;
  /** One of them stands on it. */
  icon?: AnyIcon;
  text?: string;
  onPress: () => void;
  /** It opens something, which must not get the end of the touch. */
  actsOnRelease?: boolean;
  /** It's pressed again and again while a finger rests on it. */
  repeats?: boolean;
  isLit?: boolean;
  /** Why it does nothing now. */
  obstacle?: string;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

const FIRST_REPEAT_MS = 500;
const REPEAT_MS = 180;

/** A key of the remote control. It sends at the touch, as a remote control does. */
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
