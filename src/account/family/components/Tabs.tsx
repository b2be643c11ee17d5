/*
 * Draws a row of equally wide tabs and reports the id of the one pressed. The selection belongs to
 * the parent, so a press changes nothing until selected is passed in anew. Colours, paddings and
 * the mark's size come from the design system's tokens.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';

/**
 * Id is inferred from the ids used, so onSelect gets the union of them, such as 'members' or
 * 'requests', instead of any string.
 */
interface TabsProps<Id extends string> {
  tabs: readonly { id: Id; label: string }[];
  /**
   * If it matches none of the ids, no tab is marked.
   */
  selected: Id;
  onSelect: (id: Id) => void;
}

/** Shares a page between a few contents, of which one is seen. */
export function Tabs<Id extends string>({ tabs, selected, onSelect }: TabsProps<Id>) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { tabs: look } = componentTkn;
  return (
    <View role="tablist" style={[styles.bar, { borderColor: semanticTkn.colors.kuv_sem_color_stroke_divider_primary }]}>
      {tabs.map(({ id, label }) => {
        // Part of the token names read below: 'selected' gives
        // kuv_comp_tabs_item_stateLayer_selected, so the two words have to match the tokens.
        const state = id === selected ? 'selected' : 'unselected';
        return (
          <CustomPressable
            key={id}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: id === selected }}
            onPress={() => onSelect(id)}
            style={[
              styles.tab,
              { paddingVertical: look.kuv_comp_tabs_item_innerY, paddingHorizontal: look.kuv_comp_tabs_item_innerX },
            ]}
            pressableStyle={{ backgroundColor: look[`kuv_comp_tabs_item_stateLayer_${state}`] }}
          >
            <Typography
              variant="body_md_bold"
              textAlign="center"
              numberOfLines={1}
              color={look[`kuv_comp_tabs_item_color_foreground_${state}`]}
            >
              {label}
            </Typography>
            {id === selected && (
              <View
                style={[
                  styles.mark,
                  {
                    height: look.kuv_comp_tabs_item_indicator_height,
                    borderRadius: look.kuv_comp_tabs_item_indicator_cornerRadius,
                    backgroundColor: look.kuv_comp_tabs_item_color_foreground_selected,
                  },
                ]}
              />
            )}
          </CustomPressable>
        );
      })}
    </View>
  );
}

/**
 * The mark is taken out of the layout, so selecting a tab doesn't change its height. Its bottom of
 * -1 matches the bar's border width of 1 and lays it over the divider; the two numbers belong
 * together.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1 },
  tab: { flex: 1 },
  mark: { position: 'absolute', bottom: -1, left: 0, right: 0 },
});
