/*
 * Draws the coloured ground that a swipe uncovers, with an icon and a label that together form one
 * button. The direction selects both the colours and the edge at which the button sits, so one
 * component serves both sides. `SwipeRow` creates one for each permitted direction and passes the
 * same `leave` that a finished swipe calls, so pressing and swiping end in the same action.
 */
import { StyleSheet, View } from 'react-native';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

interface SwipeActionProps {
  /**
   * The way the row moves, not the side of the button: 'right' places it at the left edge, which
   * that swipe uncovers.
   */
  direction: 'left' | 'right';
  iconMonochromeName: IconMonochromeName;
  label: string;
  /** Places the label beside the icon, for a low row. */
  isLow: boolean;
  onPress: () => void;
}

/** The action behind a swiped row. It's also a button, for keyboards and screen readers. */
export function SwipeAction({ direction, iconMonochromeName, label, isLow, onPress }: SwipeActionProps) {
  const { swipeWrapper } = useDesignSystem().componentTkn;
  // The direction is part of the token's name: 'left' reads
  // `kuv_comp_swipeWrapper_leftSwipeForegroundColor`.
  const color = swipeWrapper[`kuv_comp_swipeWrapper_${direction}SwipeForegroundColor`];
  return (
    <View
      style={[
        styles.ground,
        {
          alignItems: direction === 'right' ? 'flex-start' : 'flex-end',
          backgroundColor: swipeWrapper[`kuv_comp_swipeWrapper_${direction}SwipeBackgroundColor`],
        },
      ]}
    >
      <CustomPressable
        accessibilityLabel={label}
        onPress={onPress}
        style={[
          styles.block,
          {
            flexDirection: isLow ? 'row' : 'column',
            gap: swipeWrapper.kuv_comp_swipeWrapper_swipeGap,
            paddingVertical: isLow ? 0 : swipeWrapper.kuv_comp_swipeWrapper_swipeVertical,
            paddingHorizontal: swipeWrapper.kuv_comp_swipeWrapper_swipeHorizontal,
          },
        ]}
      >
        <IconMonochrome name={iconMonochromeName} color={color} />
        <Typography variant="button_default" color={color}>
          {label}
        </Typography>
      </CustomPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  // Space for the focus ring.
  block: { flex: 1, margin: 4, alignItems: 'center', justifyContent: 'center' },
});
