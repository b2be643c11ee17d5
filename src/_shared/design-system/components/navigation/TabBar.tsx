/*
 * Draws a row of tabs and reports presses, while the caller holds the selection: a press calls
 * `onSelect` with the tab's id, and the mark moves only once a new `selected` comes back as a
 * prop. The number of tabs and the system's text size decide how the width is shared and, by
 * default, whether the row scrolls.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useIsLargeText } from '../useIsLargeText';

interface Tab<Id> {
  /**
   * Also the React key, so it must be unique within the bar.
   */
  id: Id;
  /** A text, or custom content. */
  label: ReactNode;
  /**
   * Dims the label to half its opacity; the mark isn't dimmed if the tab is selected.
   */
  isDisabled?: boolean;
  disabledReason?: string;
  testID?: string;
}

interface TabBarProps<Id> {
  tabs: readonly Tab<Id>[];
  /**
   * Compared with `===`. With `undefined`, or an id that no tab has, no mark is drawn.
   */
  selected: Id | undefined;
  onSelect: (id: Id) => void;
  /** For many tabs, which don't fit beside each other. By default only with large system text. */
  isScrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  markStyle?: StyleProp<ViewStyle>;
}

/** Tabs that switch between the contents of a page. */
export function TabBar<Id extends string | number>(props: TabBarProps<Id>) {
  const isLargeText = useIsLargeText();
  // The default applies only to `undefined`: an explicit `false` keeps the row fixed even with
  // large text.
  const { tabs, selected, onSelect, isScrollable = isLargeText, style, markStyle } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { tabs: look } = componentTkn;
  const padding = {
    paddingVertical: look.kuv_comp_tabs_item_innerY,
    paddingHorizontal: look.kuv_comp_tabs_item_innerX,
  };
  const mark = {
    height: look.kuv_comp_tabs_item_indicator_height,
    borderRadius: look.kuv_comp_tabs_item_indicator_cornerRadius,
    backgroundColor: look.kuv_comp_tabs_item_color_foreground_selected,
  };

  // Two share the width equally; of more, a long label takes what it needs.
  const width = isScrollable ? styles.ownWidth : tabs.length > 2 ? styles.neededWidth : styles.equalWidth;

  // Without scrolling, two tabs get 150 each of a width of 300, whatever their labels. Three start
  // from the widths of their labels, share what is left over and shrink if there is too little.
  const row = (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ id, label, isDisabled, disabledReason, testID }) => {
        // Part of the token names below, which have to end in exactly these two words.
        const state = id === selected ? 'selected' : 'unselected';
        return (
          <CustomPressable
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected: id === selected }}
            isDisabled={isDisabled}
            disabledReason={disabledReason}
            onPress={() => onSelect(id)}
            testID={testID}
            style={[styles.tab, width, padding]}
            pressableStyle={{ backgroundColor: look[`kuv_comp_tabs_item_stateLayer_${state}`] }}
          >
            <View style={[styles.label, isDisabled && styles.disabled]}>
              {typeof label === 'string' ? (
                <Typography
                  variant="body_md_bold"
                  numberOfLines={1}
                  color={look[`kuv_comp_tabs_item_color_foreground_${state}`]}
                >
                  {label}
                </Typography>
              ) : (
                label
              )}
            </View>
            {id === selected && <View style={[styles.mark, mark, markStyle]} />}
          </CustomPressable>
        );
      })}
    </View>
  );
  // In the scrollable form a tap on a tab also counts while the keyboard is open, instead of
  // merely closing it. The content may grow, so a few short tabs still fill the bar.
  return (
    <View style={[styles.bar, { borderColor: semanticTkn.colors.kuv_sem_color_stroke_divider_primary }, style]}>
      {isScrollable ? (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1 },
  row: { flexDirection: 'row', flexGrow: 1 },
  tab: { alignItems: 'center', justifyContent: 'center' },
  equalWidth: { flex: 1 },
  neededWidth: { flexGrow: 1, flexShrink: 1 },
  ownWidth: { flexGrow: 1 },
  label: { maxWidth: '100%' },
  disabled: { opacity: 0.5 },
  mark: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
