/*
 * Draws a header that shows or hides the content below it. It holds no state: a press calls
 * `onPress`, and nothing changes until the parent passes a new `open`. Closed content isn't
 * rendered at all, so state inside it is lost on closing. `memo` helps only if the parent keeps
 * `header` and `content` stable, as fresh elements count as changed props.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconChar } from '../visuals/IconChar';

interface AccordionProps {
  header?: ReactNode;
  content?: ReactNode;
  open?: boolean;
  onPress?: () => void;
  /** Makes the header static. The content is then only shown if `open` is true. */
  hideContent?: boolean;
  /** Moves the chevron to the very edge. */
  noRight?: boolean;
  noBackground?: boolean;
  /**
   * Swaps the two chevrons. Normally closed gives false === false and points down, and open points
   * up; with true here, closed points up and open down.
   */
  reverseChevron?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** An expandable row. A controlled component. */
export const Accordion = memo(function Accordion(props: AccordionProps) {
  const { header, content, open = false, onPress, hideContent = false, noRight = false, noBackground = false } = props;
  const { reverseChevron = false, containerStyle, iconStyle } = props;
  const backgroundColor = open ? colors.cararra : colors.transparent;
  return (
    <View style={[styles.container, !noBackground && { backgroundColor }, containerStyle]}>
      {hideContent ? (
        <View style={styles.header}>{header}</View>
      ) : (
        <CustomPressable accessibilityState={{ expanded: open }} onPress={() => onPress?.()} style={styles.header}>
          {header}
          <IconChar
            iconName={open === reverseChevron ? 'chevron-down' : 'chevron-up'}
            style={[styles.chevron, noRight && styles.atEdge, iconStyle]}
          />
        </CustomPressable>
      )}
      {open && content}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { width: '100%', overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  chevron: { position: 'absolute', end: 10, fontSize: 35 },
  atEdge: { end: -8 },
});
