/*
 * Lays an instruction with a camera icon over the whole preview, at the top, middle or foot. The
 * layer fills its parent and takes no touches, so whatever lies beneath it can still be pressed or
 * dragged on.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Camera } from '@/generated/icons/signs';
import { AppearingText } from './AppearingText';

/**
 * Values for `justifyContent`: the layer is a column, so they move the box vertically, while
 * `alignItems` keeps it centred across.
 */
const places = { top: 'flex-start', middle: 'center', foot: 'flex-end' } as const;

interface CameraMessageProps {
  message: string;
  /** The middle belongs to what is photographed, unless there is no camera. */
  place: keyof typeof places;
  /**
   * Applied to the box after its own styles, so it can override them, for example with a margin
   * that lifts the box off the foot.
   */
  style?: StyleProp<ViewStyle>;
}

/** Says, over the picture of the camera, what to do. */
export const CameraMessage = ({ message, place, style }: CameraMessageProps) => (
  <View style={[styles.layer, { justifyContent: places[place] }]}>
    <View style={[styles.box, place !== 'middle' && styles.row, style]}>
      <Camera width={28} height={28} viewBox="0 0 40 40" color={colors.solidWhite} />
      <AppearingText style={styles.text}>{message}</AppearingText>
    </View>
  </View>
);

/**
 * In the middle the icon stands above the text, in a box of at most 240. At the top and foot `row`
 * comes later in the style array, so it puts them side by side and lifts that limit to the full
 * width.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    padding: 8,
    pointerEvents: 'none',
  },
  box: {
    alignItems: 'center',
    gap: 8,
    maxWidth: 240,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.blackAlpha7,
  },
  row: { flexDirection: 'row', maxWidth: '100%', paddingVertical: 6 },
  text: { flexShrink: 1, color: colors.solidWhite, textAlign: 'center' },
});
