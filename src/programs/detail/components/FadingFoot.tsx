/*
 * Holds a page's buttons in a centred bar of limited width, with a gradient above it from
 * transparent to the surface colour. The bar reports its layout to useKeepFootClear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { useKeepFootClear } from '@/_shared/design-system/components/page/useKeepFootClear';
import { Shield } from '@/_shared/design-system/components/taps/Shield';

/**
 * Used as the gradient's height and as its negative top, so that it ends exactly where the bar
 * begins.
 */
const FADE = 16;

/** The foot of a program's page. The content fades into it. */
export function FadingFoot({ children }: { children: ReactNode }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const onLayout = useKeepFootClear();
  // The bottom inset is added to the padding: an inset of 34 gives 50, none gives 16. The fade is
  // positioned absolutely, so the measured height leaves it out, and it lets touches through to
  // the content beneath.
  return (
    <View onLayout={onLayout} style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <View style={styles.fade}>
        <LinearGradientBox
          colors={['transparent', colors.kuv_sem_color_surface_low]}
          orientation="vertical"
          height={FADE}
        />
      </View>
      {children}
      <Shield />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingHorizontal: 16, paddingTop: 8 },
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, pointerEvents: 'none' },
});
