/*
 * Draws a sheet at the bottom of an overlay window, in front of a backdrop that takes taps.
 * useSheetMotion supplies the animated styles, the drag gesture and whether the sheet is still
 * mounted. The measured heights of the sheet and its footer go through state to useKeepClear,
 * which reserves the space that toasts avoid. Visibility is up to the parent: taps and drags only
 * call onClose, and the sheet leaves once isVisible turns false.
 */
import { useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { useWindowInsets } from '../overlay/windows';
import { GestureArea } from '../sliders/GestureArea';
import { Cover } from '../taps/Cover';
import { BottomSheetDragHandle } from './BottomSheetDragHandle';
import { useKeepClear } from './sheetClearance';
import { useSheetMotion } from './useSheetMotion';

export interface SheetSurfaceProps {
  /**
   * Turning false starts the closing animation; the sheet is unmounted when that has finished.
   */
  isVisible?: boolean;
  /**
   * Called by a swipe down, a tap outside the sheet, the back button and Escape. Without it the sheet can't be
   * dismissed.
   */
  onClose?: () => void;
  accessibilityLabel?: string;
  /** Fixed above the content. The sheet can be dragged down by it. */
  header?: ReactNode;
  /** Fixed below the content. */
  footer?: ReactNode;
  /** By default the sheet can fill almost the whole window. */
  maxHeight?: number;
  /** False doesn't dim the content behind the sheet. */
  hasBackdrop?: boolean;
  /** False for content that scrolls by itself. */
  isScrollable?: boolean;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
  /**
   * Applied after the defaults, so it can override maxHeight, corners and color, but before the
   * slide, whose transform wins.
   */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Called after the opening and after the closing animation. */
  onShown?: () => void;
  /**
   * Not called if the sheet is reopened while it closes, as the interrupted animation doesn't
   * count as finished.
   */
  onHidden?: () => void;
  children?: ReactNode;
}

/** The base of every sheet: as high as its content, which scrolls if it would exceed the window. */
export function SheetSurface(props: SheetSurfaceProps) {
  const { isVisible = false, onClose, accessibilityLabel, header, footer, children } = props;
  const { maxHeight, hasBackdrop = true, isScrollable = true, scrollRef, style, contentStyle } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { kuv_comp_bottomSheetPersistent_cornerRadius: radius, kuv_comp_bottomSheetPersistent_padding: padding } =
    componentTkn.bottomSheetPersistent;
  const { height } = useWindowDimensions();
  const insets = useWindowInsets();

  // Both are 0 until the first layout. In a window of 800 points with a top inset of 40, a sheet
  // of 300 leaves 460, so toasts go above it; one of 700 leaves 60, less than the 112 they need,
  // so only the footer and the bottom inset are reserved.
  const [ownHeight, setOwnHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  useKeepClear(isVisible, ownHeight, footerHeight);

  // isVisible follows the spread so that its default replaces an undefined prop.
  const { isThere, gesture, dim, slide } = useSheetMotion({ ...props, isVisible, height });
  // Has to come after the hooks, which must run in the same order on every render.
  if (!isThere) return null;

  // Only the handle and the header lie in the gesture area, so dragging the content doesn't
  // compete with scrolling. Without hasBackdrop the backdrop is transparent but still takes taps.
  return (
    <OverlayWindow onClose={onClose} accessibilityLabel={accessibilityLabel}>
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: semanticTkn.colors.kuv_sem_color_elevation_scrim },
          !hasBackdrop && styles.clear,
          dim,
        ]}
      >
        <Cover onPress={onClose} />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={[styles.foot, { paddingTop: insets.top + 24 }]}>
        <Animated.View
          style={[
            styles.sheet,
            {
              maxHeight,
              borderTopLeftRadius: radius,
              borderTopRightRadius: radius,
              backgroundColor: semanticTkn.colors.kuv_sem_color_surface_containerLow,
            },
            style,
            slide,
          ]}
          onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
        >
          <GestureArea
            gesture={gesture}
            touchAction="none"
            style={{ paddingHorizontal: padding, paddingBottom: padding }}
          >
            <View style={styles.handle}>{onClose && <BottomSheetDragHandle />}</View>
            {header}
          </GestureArea>
          {isScrollable ? (
            <DSScrollView
              ref={scrollRef}
              style={styles.content}
              contentContainerStyle={[{ padding, paddingTop: 0 }, contentStyle]}
              alwaysBounceVertical={false}
            >
              {children}
            </DSScrollView>
          ) : (
            <View style={[styles.content, { padding, paddingTop: 0 }, contentStyle]}>{children}</View>
          )}
          {footer && (
            <View
              style={{ paddingHorizontal: padding, paddingBottom: padding }}
              onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
            >
              {footer}
            </View>
          )}
          <View style={{ height: insets.bottom }} />
        </Animated.View>
      </KeyboardAvoidingView>
    </OverlayWindow>
  );
}

/**
 * foot lies over the backdrop but lets touches beside the sheet through to it. Sheet and content
 * can both shrink, so long content gives way while header and footer keep their height.
 */
const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill },
  clear: { backgroundColor: 'transparent' },
  foot: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  sheet: { flexShrink: 1, width: '100%', maxWidth: 640 },
  handle: { alignItems: 'center', paddingVertical: 12 },
  content: { flexGrow: 0, flexShrink: 1 },
});
