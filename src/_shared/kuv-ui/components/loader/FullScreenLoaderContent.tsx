/*
 * Fills its area with a centred sign of loading and presents it to screen readers as one busy
 * progress bar. `logoOnly` selects both ground and sign: a surface colour with `StartLogo`, or
 * else a scrim with `LoadingBox`. `style` comes last, so a caller can replace the ground, as
 * `LoaderOverlay` does.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { translate } from '@/app/core/translate';
import { LoadingBox } from './LoadingBox';
import { StartLogo } from './StartLogo';

export interface FullScreenLoaderContentProps {
  /**
   * The title isn't drawn then, but it still serves as the accessibility label.
   */
  logoOnly?: boolean;
  /** What is being done. */
  title?: string;
  /**
   * Lays the content over its parent from the top left, outside the normal layout.
   */
  isInPlace?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FullScreenLoaderContent({ logoOnly, title, isInPlace, style }: FullScreenLoaderContentProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const backgroundColor = logoOnly ? colors.kuv_sem_color_surface_low : colors.kuv_sem_color_elevation_scrim;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={title ?? translate('DS.ACCESSIBILITY.LOADING')}
      aria-busy
      style={[styles.container, isInPlace && styles.noModal, { backgroundColor }, style]}
    >
      {logoOnly ? <StartLogo /> : <LoadingBox title={title} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  noModal: { position: 'absolute', top: 0, left: 0, height: '100%', zIndex: 1 },
});
