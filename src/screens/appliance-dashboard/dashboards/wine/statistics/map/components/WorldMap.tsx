/*
 * Draws the countries as one SVG and lays the markers over it as ordinary pressable views.
 * `useMapView` owns the visible part, which gestures and the two buttons change; the SVG's
 * `viewBox` and the marker positions are both derived from it in the same render, so they stay
 * aligned. Markers keep their size at any zoom, because only their positions are scaled.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { dropClickAfterDrag } from '@/_shared/design-system/components/items/dropClickAfterDrag';
import { GestureArea } from '@/_shared/design-system/components/sliders/GestureArea';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';
import { translate } from '@/app/core/translate';
import { Path, Svg } from '@/media/icons/Svg';
import type { MapPoint } from '../model/mapPoints';
import { drawWorld, pointOf } from '../model/worldDrawing';
import { useMapView } from '../useMapView';
import { CountryMarker } from './CountryMarker';

/**
 * Dragging changes only the `viewBox`, so the memoized paths aren't rendered again. Zooming does
 * render them, as the border depends on the scale. The marked countries are painted over the same
 * shapes in `land`, so their order matters.
 */
const Land = memo(({ land, marked, border }: ReturnType<typeof drawWorld> & { border: number }) => (
  <>
    <Path d={land} fill={colors.shadowLight} stroke={colors.solidWhite} strokeWidth={border} />
    <Path d={marked} fill={colors.dullPictonBlue} stroke={colors.solidWhite} strokeWidth={border} />
  </>
));

interface WorldMapProps {
  /**
   * Must be a stable array, as a new one causes all outlines to be calculated again.
   */
  points: readonly MapPoint[];
  nameOf: (countryCode: string) => string;
  onPress: (countryCode: string) => void;
  width: number;
  height: number;
  /** Rendered on top of the map, beside its buttons. */
  children?: ReactNode;
}

/** A world map that works offline, with a marker for each country of the wines. */
export function WorldMap({ points, nameOf, onPress, width, height, children }: WorldMapProps) {
  // Tests each point against the countries' borders, which is too much work to repeat for every
  // movement of a finger.
  const drawing = useMemo(() => drawWorld(points), [points]);
  // The points are only used for the first view. Later changes to them don't move the map;
  // mounting it again does.
  const { view, gesture, zoom } = useMapView(points.map(pointOf), { width, height });
  // The drawing's coordinates at the top left corner of the map. With a width of 400, a scale of 2
  // and the centre at x = 500, 200 units are visible and `left` is 400.
  const [left, top] = [view.x - width / 2 / view.scale, view.y - height / 2 / view.scale];
  const seen = points.flatMap((point) => {
    const [x, y] = pointOf(point);
    // From drawing units to screen points: with `left` at 400 and a scale of 2, x = 450 is placed
    // at 100.
    const place = { left: (x - left) * view.scale, top: (y - top) * view.scale };
    // Judged by the marker's centre, so a marker disappears as soon as its centre crosses the
    // edge.
    const isSeen = place.left >= 0 && place.left <= width && place.top >= 0 && place.top <= height;
    return isSeen ? [{ ...point, place }] : [];
  });
  // The two zoom factors are reciprocal, so one press undoes the other unless a limit was reached.
  // Dividing the border by the scale keeps it 0.75 points wide on the screen.
  return (
    <View>
      <View style={styles.head}>
        {children}
        <View style={styles.buttons}>
          <IconButton
            variant="secondary"
            iconMonochromeName="icon.commmon.minus"
            accessibilityLabel={translate('WC.VIRTUAL_WINE_STATS_MAP.FARTHER')}
            onPress={() => zoom(1 / 1.6)}
          />
          <IconButton
            variant="secondary"
            iconMonochromeName="icon.commmon.plus"
            accessibilityLabel={translate('WC.VIRTUAL_WINE_STATS_MAP.NEARER')}
            onPress={() => zoom(1.6)}
          />
        </View>
      </View>
      <GestureArea gesture={gesture} touchAction="none" style={[styles.sea, { width, height, direction: 'ltr' }]}>
        <Svg
          width={width}
          height={height}
          viewBox={`${left} ${top} ${width / view.scale} ${height / view.scale}`}
          style={styles.drawing}
        >
          <Land {...drawing} border={0.75 / view.scale} />
        </Svg>
        <View ref={dropClickAfterDrag} style={StyleSheet.absoluteFill}>
          {seen.map(({ countryCode, quantity, place }) => (
            <View key={countryCode} style={[styles.place, place]}>
              <CustomPressable
                accessibilityLabel={`${nameOf(countryCode)}: ${quantity}`}
                onPress={() => onPress(countryCode)}
                testID={`marker-${countryCode}`}
              >
                <CountryMarker quantity={quantity} />
              </CustomPressable>
            </View>
          ))}
        </View>
        <View style={styles.fade} />
      </GestureArea>
    </View>
  );
}

/**
 * Moving a marker back by half its own size puts its centre on the country's point, whatever the
 * number of bottles. The fade lies over the markers but ignores pointers, so those below it can
 * still be pressed.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 90, paddingHorizontal: 16, gap: 16 },
  // Prevents text from being selected while the map is dragged.
  sea: { overflow: 'hidden', userSelect: 'none', backgroundColor: colors.aliceBlue },
  drawing: { pointerEvents: 'none' },
  place: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  fade: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 30,
    pointerEvents: 'none',
    ...gradientFill([colors.pampas, `${colors.pampas}00`], 180),
  },
  buttons: { flexDirection: 'row', marginStart: 'auto', gap: 8 },
});
