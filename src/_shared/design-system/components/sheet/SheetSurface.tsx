import { useEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { BottomSheetDragHandle } from './BottomSheetDragHandle';
import { useSwipeDown } from './useSwipeDown';

export interface SheetSurfaceProps {
  isVisible?: boolean;
  /** Asked for by a swipe down, a tap beside the sheet, the back button and Escape. Without it the sheet stays. */
  onClose?: () => void;
  accessibilityLabel?: string;
  /** Stays in place above the content. The sheet can be pulled down by it. */
  header?: ReactNode;
  /** Stays in place below the content. */
  footer?: ReactNode;
  children?: ReactNode;
}

const OPENING = { duration: 280, useNativeDriver: true };
const CLOSING = { duration: 200, useNativeDriver: true };

/** The layer on which every sheet stands: as high as its content, which scrolls once it would fill the window. */
export function SheetSurface(props: SheetSurfaceProps) {
  const { isVisible = false, onClose, accessibilityLabel, header, footer, children } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { kuv_comp_bottomSheetPersistent_cornerRadius: radius, kuv_comp_bottomSheetPersistent_padding: padding } =
    componentTkn.bottomSheetPersistent;
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();

  // The sheet is still there while it slides out.
  const [isThere, setIsThere] = useState(isVisible);
  if (isVisible && !isThere) setIsThere(true);
  const [opening] = useState(() => new Animated.Value(0));
  const { offset, panHandlers } = useSwipeDown(isVisible ? onClose : undefined);

  useEffect(() => {
    if (isVisible) offset.setValue(0);
    Animated.timing(opening, { toValue: isVisible ? 1 : 0, ...(isVisible ? OPENING : CLOSING) }).start(
      ({ finished }) => {
        if (finished && !isVisible) setIsThere(false);
      },
    );
  }, [isVisible, opening, offset]);

  if (!isThere) return null;
  const slide = opening.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <OverlayWindow onClose={onClose} accessibilityLabel={accessibilityLabel}>
      <Animated.View
        aria-hidden
        style={[styles.fill, { opacity: opening, backgroundColor: semanticTkn.colors.kuv_sem_color_elevation_scrim }]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => onClose?.()}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.foot}>
        <Animated.View
          style={[
            styles.sheet,
            {
              maxHeight: height - insets.top - 24,
              borderTopLeftRadius: radius,
              borderTopRightRadius: radius,
              backgroundColor: semanticTkn.colors.kuv_sem_color_surface_containerLow,
              transform: [{ translateY: Animated.add(slide, offset) }],
            },
          ]}
        >
          <View {...panHandlers} style={{ paddingHorizontal: padding, paddingBottom: padding }}>
            <View style={styles.handle}>{onClose && <BottomSheetDragHandle />}</View>
            {header}
          </View>
          <DSScrollView
            style={styles.content}
            contentContainerStyle={{ padding, paddingTop: 0 }}
            alwaysBounceVertical={false}
          >
            {children}
          </DSScrollView>
          {footer && <View style={{ paddingHorizontal: padding, paddingBottom: padding }}>{footer}</View>}
          <View style={{ height: insets.bottom }} />
        </Animated.View>
      </KeyboardAvoidingView>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  foot: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  sheet: { width: '100%', maxWidth: 640 },
  handle: { alignItems: 'center', paddingVertical: 12 },
  content: { flexGrow: 0, flexShrink: 1 },
});
