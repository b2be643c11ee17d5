import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { FullScreenLoaderContent } from './FullScreenLoaderContent';

interface LoaderOverlayProps {
  isLoading?: boolean;
  /** Dark and nearly opaque, instead of the ground of a page. */
  opacity?: boolean;
}

/** Covers a page while it loads. */
export const LoaderOverlay = ({ isLoading = false, opacity = false }: LoaderOverlayProps) =>
  isLoading ? <FullScreenLoaderContent style={[styles.container, opacity && styles.containerOpacity]} /> : null;

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, zIndex: 11999, backgroundColor: colors.pampas },
  containerOpacity: { backgroundColor: 'rgba(52, 52, 52, 0.95)' },
});
