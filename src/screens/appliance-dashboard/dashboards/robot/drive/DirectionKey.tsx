/*
 * Draws a round key for driving the robot. Holding and releasing are left to `HeldKey`, which gets
 * the props other than the icon, while this component picks the colours from the same state.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { HeldKey } from '@/_shared/design-system/components/taps/HeldKey';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

/** The robot moves while the button is held. */
export function DirectionKey({ icon, style, ...key }: ComponentProps<typeof HeldKey> & { icon: AnyIcon }) {
  // A key that gets disabled while it is held keeps its held look and fades only after the
  // release. Both values also still reach `HeldKey` through `key`.
  const { isHeld, isDisabled } = key;
  return (
    <HeldKey {...key} style={[styles.key, isHeld && styles.held, isDisabled && !isHeld && styles.off, style]}>
      <IconMonochrome name={icon} size="md" color={isHeld ? colors.solidWhite : colors.veniceBlu} />
    </HeldKey>
  );
}

/**
 * The radius is half of the 84 points, which makes a circle. The drive screen uses the same 84 to
 * centre the keys on its pad.
 */
const styles = StyleSheet.create({
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 84,
    borderRadius: 42,
    backgroundColor: colors.solidWhite,
  },
  held: { backgroundColor: colors.veniceBlu },
  off: { opacity: 0.5 },
});
