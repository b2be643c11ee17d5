/*
 * Draws the tabs to either side of an optional round button, and passes presses to the caller,
 * which decides what they do. If the button is a switch with a known state, it is blocked until
 * that state has been seen, and also shortly after a value has been confirmed elsewhere. Hidden,
 * the bar stays mounted with no height and no content.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { lastConfirmation, useRecent } from '@/_shared/design-system/components/taps/recent';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import type { TabNavigatorItem } from '../model/TabNavigatorItem';
import { ActionButtonMenu } from './ActionButtonMenu';
import { MenuItem } from './MenuItem';

/**
 * Without the safe area, which the bar adds itself: with an inset of 34 it is 98 high.
 * `TabsLayout` keeps this much free below the screens.
 */
export const BAR_HEIGHT = 64;

interface DashboardTabBarProps {
  data: readonly TabNavigatorItem[];
  selected: string | undefined;
  isShown: boolean;
  /** With round corners and a shadow. */
  isRaised?: boolean;
  onPress: (item: TabNavigatorItem) => void;
}

/**
 * Only a round button with a known state is a switch, so assistive technology announces on or off
 * just for that one.
 */
function roleOf({ isActionButton, isOn }: TabNavigatorItem) {
  if (!isActionButton) return 'tab';
  return isOn === undefined ? 'button' : 'switch';
}

/** The bar at the foot of a dashboard. Its round button stands in the middle, however many tabs either side has. */
export function DashboardTabBar({ data, selected, isShown, isRaised, onPress }: DashboardTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const button = data.find(({ isActionButton }) => isActionButton);
  // Null stands for a button without a state, or no button, and false for a switch that is off.
  const isSeen = useIsSeen(button?.isOn ?? null);
  // Buttons that confirm a value lie where the power switch is: pressed twice, they mustn't switch anything off.
  const isConfirming = useRecent(lastConfirmation) !== undefined;
  // A button that isn't a switch is never covered, as pressing it twice by mistake turns nothing
  // off.
  const isCovered = button?.isOn !== undefined && (!isSeen || isConfirming);

  // The check in `onPress` is needed besides the `Cover`, which only stops touches that land on
  // it. A click sent to the button itself, as in the `PowerSwitch` story, gets past it.
  const draw = (item: TabNavigatorItem) => (
    <CustomPressable
      key={item.name}
      accessibilityRole={roleOf(item)}
      accessibilityState={
        item.isActionButton ? { checked: item.isOn, busy: item.isWaiting } : { selected: item.name === selected }
      }
      isDisabled={item.disabled}
      disabledReason={item.disabledReason && translate(item.disabledReason)}
      onPress={() => !(isCovered && item === button) && onPress(item)}
      testID={item.testID ?? item.name}
      style={[styles.tab, !item.isActionButton && styles.shares]}
    >
      {item.isActionButton ? (
        <ActionButtonMenu item={item} isRaised={isRaised} />
      ) : (
        <MenuItem item={item} focused={item.name === selected} />
      )}
    </CustomPressable>
  );

  const others = data.filter((item) => item !== button);
  // The left side is never empty.
  const middle = button ? Math.max(data.indexOf(button), 1) : data.length;
  const size = isShown ? { opacity: 1, height: BAR_HEIGHT + bottom, paddingBottom: bottom } : styles.collapsed;
  return (
    <View style={[styles.bar, isRaised && styles.raised, size]} testID="tab-bar">
      {isShown && (
        <View style={styles.row}>
          <View role="tablist" style={styles.side}>
            {others.slice(0, middle).map(draw)}
          </View>
          {button && (
            <View style={styles.middle}>
              {draw(button)}
              {isCovered && <Cover />}
            </View>
          )}
          {button && (
            <View role="tablist" style={styles.side}>
              {others.slice(middle).map(draw)}
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Both sides grow equally from nothing beside a middle of 20%, so each gets 40% and the button
 * stays centred even with one tab on the left and three on the right.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    zIndex: 1,
    alignItems: 'center',
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: theme.colors['grey-500'],
    backgroundColor: theme.colors['white-100'],
  },
  raised: { borderTopLeftRadius: 12, borderTopRightRadius: 12, ...shadows.medium },
  collapsed: { opacity: 0, height: 0, borderTopWidth: 0 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', width: '100%', maxWidth: 640 },
  side: { flex: 1, flexDirection: 'row', alignSelf: 'stretch', gap: 4 },
  tab: { alignItems: 'center', justifyContent: 'flex-end', gap: 2, paddingBottom: 6 },
  // A long label takes what it needs from the others.
  shares: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  middle: { width: '20%' },
});
