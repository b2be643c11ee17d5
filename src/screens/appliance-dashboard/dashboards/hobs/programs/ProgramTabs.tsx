/*
 * Draws the tabs above the program list, sharing the width equally. The parent owns the selection
 * and the count, and a press only reports the tab back to it.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

/**
 * The names are also parts of translation keys, here and in the list's empty state. A new tab
 * needs those texts, and a filter in `HobProgramsScreen`, which treats any tab but "ALL" as
 * favourites.
 */
const TABS = ['ALL', 'FAVOURITE'] as const;
export type ProgramTab = (typeof TABS)[number];

const GROUND = ['rgba(244, 243, 239, 0.7)', 'rgba(244, 243, 239, 0.2)'];
const SELECTED = ['#248bb6', '#0a648b'];
/**
 * Before it is adapted to the text size. Half of it, 22, is the corner radius, which rounds the
 * ends of a tab fully at 44.
 */
const HEIGHT = 44;

interface ProgramTabsProps {
  selected: ProgramTab;
  /** The number of programs in the selected tab. */
  count: number;
  /**
   * Called for the selected tab too.
   */
  onSelect: (tab: ProgramTab) => void;
}

export function ProgramTabs({ selected, count, onSelect }: ProgramTabsProps) {
  const height = useTextSize(HEIGHT);
  return (
    <LinearGradientBox colors={GROUND} height={height}>
      <View style={styles.row} role="tablist">
        {TABS.map((tab) => {
          const isSelected = tab === selected;
          // The count belongs to the selected tab, so only that label shows it, for example "All
          // (12)".
          const label = translate(`IH.BUTTONS.${tab}`);
          return (
            <CustomPressable
              key={tab}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              onPress={() => onSelect(tab)}
              style={styles.tab}
            >
              <LinearGradientBox
                colors={isSelected ? SELECTED : [colors.solidWhite, colors.solidWhite]}
                height={height}
              >
                <Typography
                  variant="body_md_bold"
                  color={isSelected ? colors.solidWhite : undefined}
                  style={styles.label}
                >
                  {isSelected ? `${label} (${count})` : label}
                </Typography>
              </LinearGradientBox>
            </CustomPressable>
          );
        })}
      </View>
    </LinearGradientBox>
  );
}

/**
 * Clipping cuts the gradient to the tab's round corners, and `zIndex` keeps the label above the
 * gradient.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, width: '100%' },
  tab: { flex: 1, borderRadius: HEIGHT / 2, overflow: 'hidden' },
  label: { zIndex: 1 },
});
