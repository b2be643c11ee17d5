/*
 * Slides content open and shut below a pressable header by animating the height of a clipping
 * window. The content stays mounted and reports its natural height on layout, and that height is
 * the target when open. The parent owns the open state and must change it in onPress.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';

interface AnimatedAccordionProps {
  header: ReactNode;
  content: ReactNode;
  open: boolean;
  onPress: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

const DURATION_MS = 300;

/** An expandable area below a header. A controlled component. */
export function AnimatedAccordion({ header, content, open, onPress, customStyle }: AnimatedAccordionProps) {
  // Stays 0 until the first layout, so an accordion mounted open starts shut and grows once its
  // content is measured.
  const [contentHeight, setContentHeight] = useState(0);
  // The lazy initialiser creates the animated value once, and it must survive renders for a
  // running animation to go on.
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Being a dependency, the measured height also moves an open window: content growing from 120
    // to 180 animates it to 180. While closed, the target stays 0.
    const toValue = open ? contentHeight : 0;
    // The native driver can't animate height, a layout property, so this runs in JavaScript.
    // Toggling midway starts from the current height, not from an end.
    Animated.timing(height, { toValue, duration: DURATION_MS, useNativeDriver: false }).start();
  }, [height, open, contentHeight]);

  // The collapsed content is only clipped, so aria-hidden is needed to keep screen readers from
  // reading it.
  return (
    <View style={[{ backgroundColor: open ? colors.cararra : 'transparent' }, customStyle]}>
      <CustomPressable accessibilityState={{ expanded: open }} onPress={onPress} style={styles.header}>
        <View style={styles.title}>{header}</View>
        <Glyph name={open ? 'chevron-up' : 'chevron-down'} />
      </CustomPressable>
      <Animated.View style={[styles.window, { height }]} aria-hidden={!open}>
        <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          {content}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: 12, gap: 8 },
  title: { flex: 1 },
  window: { overflow: 'hidden' },
  // Absolutely positioned, so that its full height can be measured while it's collapsed.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
