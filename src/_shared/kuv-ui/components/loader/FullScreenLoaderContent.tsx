import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { LoadingBox } from './LoadingBox';
import { StartLogo } from './StartLogo';

export interface FullScreenLoaderContentProps {
  logoOnly?: boolean;
  /** What is being done. */
  title?: string;
  isInPlace?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const FullScreenLoaderContent = ({ logoOnly, title, isInPlace, style }: FullScreenLoaderContentProps) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={title ?? translate('DS.ACCESSIBILITY.LOADING')}
    aria-busy
    style={[styles.container, isInPlace && styles.noModal, logoOnly ? styles.logoOnly : styles.dimmed, style]}
  >
    {logoOnly ? <StartLogo /> : <LoadingBox title={title} />}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  noModal: { position: 'absolute', top: 0, left: 0, height: '100%', zIndex: 1 },
  logoOnly: { backgroundColor: colors.pampas, margin: 0 },
  dimmed: { backgroundColor: colors.blackAlpha5 },
});
