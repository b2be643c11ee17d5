import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { Camera } from '@/generated/icons/signs';
import { AppearingText } from './AppearingText';

interface CameraMessageProps {
  message: string;
  /** Stands at the top of the picture, in one row, instead of in its middle. */
  isAtTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says, over the picture of the camera, what to do. */
export const CameraMessage = ({ message, isAtTop, style }: CameraMessageProps) => (
  <View style={[styles.layer, isAtTop && styles.top]}>
    <View style={[styles.box, isAtTop && styles.row, style]}>
      <Camera width={28} height={28} viewBox="0 0 40 40" color={colors.solidWhite} />
      <AppearingText style={styles.text}>{message}</AppearingText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    pointerEvents: 'none',
  },
  top: { justifyContent: 'flex-start' },
  box: {
    alignItems: 'center',
    gap: 8,
    maxWidth: 240,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.blackAlpha7,
  },
  row: { flexDirection: 'row', maxWidth: '100%' },
  text: { flexShrink: 1, color: colors.solidWhite, textAlign: 'center' },
});
