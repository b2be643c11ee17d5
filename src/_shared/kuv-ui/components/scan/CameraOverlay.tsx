/*
 * Puts a title on a pale plate above a drawing of three outlines: a yellow trapezoid, an ellipse
 * within it and a dashed, half-transparent box that overlaps its lower end. The shapes use the
 * coordinates of a 291 by 445 view box, which is fitted to the given size, so the numbers in the
 * paths aren't screen units.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { Path, Svg } from '@/media/icons/Svg';
import { box, oval } from '@/media/icons/model/shapes';
import { TypedText } from '../visuals/TypedText';

interface CameraOverlayProps {
  title?: string;
  /**
   * Shared by the title's plate and the drawing.
   */
  width?: number;
  /**
   * Includes the title: the drawing gets 48 less, so the default of 385 leaves it 337.
   */
  height?: number;
}

/** The height of the title with the space below it. */
const TITLE = 48;

/** Shows how a load of laundry is to be held: the heap above, the garment that is spread out below. */
export const CameraOverlay = ({ title = '', width = 350, height = 385 }: CameraOverlayProps) => (
  <View style={styles.column}>
    <View style={[styles.title, { width }]}>
      <TypedText style={styles.text}>{title}</TypedText>
    </View>
    <Svg width={width} height={height - TITLE} viewBox="0 0 291 445">
      <Path d="M3 2H289L238.077 288H50.9z" fill="none" stroke="#FFFA1C" strokeWidth={3.6} />
      <Path d={oval(146, 122, 100, 83)} fill="none" stroke="#FFFCFC" strokeWidth={2} />
      <Path
        d={box(20, 262, 253, 179.3, 89.65)}
        fill="#69DDFF"
        fillOpacity={0.5}
        stroke="#FEFAFA"
        strokeWidth={2.2}
        strokeDasharray="4.4"
      />
    </Svg>
  </View>
);

/**
 * The opacity of the title applies to its letters as well as to the plate.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  title: {
    zIndex: 3,
    marginBottom: 12,
    padding: 8,
    borderRadius: 12,
    backgroundColor: colors.solidWhite,
    opacity: 0.8,
  },
  text: { fontFamily: families.bold, fontSize: sizes.smallish, color: colors.mineShaft, textAlign: 'center' },
});
