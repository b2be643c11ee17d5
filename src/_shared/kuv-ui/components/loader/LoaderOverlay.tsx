import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { LoadingBox } from './LoadingBox';

interface LoaderOverlayProps {
  isLoading?: boolean;
  /** Dark and nearly opaque, instead of the ground of a page. */
  opacity?: boolean;
}

/** Covers a page while it loads. */
export const LoaderOverlay = ({ isLoading = false, opacity = false }: LoaderOverlayProps) =>
  isLoading ? (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}
      aria-busy
      style={[styles.container, opacity && styles.containerOpacity]}
    >
      <LoadingBox />
    </View>
  ) : null;

const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    zIndex: 11999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.pampas,
  },
  containerOpacity: { backgroundColor: 'rgba(52, 52, 52, 0.95)' },
});
