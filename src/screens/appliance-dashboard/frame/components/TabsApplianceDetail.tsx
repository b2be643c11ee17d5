/*
 * Shows a row of titles over a content area of fixed height. The choice lives in the component's
 * state: a press sets it, and its index goes both to the caller's callback and to
 * `renderTabContent`. Entries with a `navigationAction` are drawn after the tabs and can't become
 * the choice by a press. While `inProgress` is set the tabs are disabled, but the links still
 * work.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

export interface DetailTab {
  id: string;
  /** A text key. */
  title: string;
  /**
   * Runs before anything else on a press, also for a link and for the tab that is already
   * selected.
   */
  analyticAction?: () => void;
  /** Makes it a link at the row's end, which leaves the content as it is. */
  navigationAction?: () => void;
}

interface TabsApplianceDetailProps {
  data: readonly DetailTab[];
  /**
   * Gets the index in the whole of `data`, links included, and not the place among the tabs alone.
   */
  renderTabContent: (index: number) => ReactNode;
  initialTab?: number;
  /**
   * Called only for a press that changes the choice, not for the first tab shown or for a new
   * `initialTab`.
   */
  onTabChange?: (tab: DetailTab, index: number) => void;
  /** A program runs: a sentence stands in place of the content. */
  inProgress?: boolean;
}

/** A row of tabs inside a dashboard, such as its last and favourite programs. */
export function TabsApplianceDetail(props: TabsApplianceDetailProps) {
  const { data, renderTabContent, initialTab = 0, onTabChange, inProgress = false } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // The choice is kept with the `initialTab` that it was made under. If that goes from 0 to 2, an
  // earlier choice of 1 no longer counts and 2 is selected in the same render, without an effect.
  // If it returns to 0 with no press in between, 1 is selected again.
  const [choice, setChoice] = useState({ initialTab, index: initialTab });
  const selected = choice.initialTab === initialTab ? choice.index : initialTab;
  const color = inProgress ? colors.kuv_sem_color_state_disabled : colors.kuv_sem_color_onSurface_primary;

  function press(tab: DetailTab, index: number) {
    tab.analyticAction?.();
    if (tab.navigationAction) return tab.navigationAction();
    if (index === selected) return;
    setChoice({ initialTab, index });
    onTabChange?.(tab, index);
  }

  function draw(tab: DetailTab, index: number) {
    const isLink = !!tab.navigationAction;
    const isSelected = !isLink && index === selected;
    return (
      <CustomPressable
        key={tab.id}
        accessibilityRole={isLink ? 'link' : 'tab'}
        accessibilityState={isLink ? undefined : { selected: isSelected }}
        isDisabled={inProgress && !isLink}
        disabledReason={translate('DASHBOARD_FRAME.IN_PROGRESS')}
        onPress={() => press(tab, index)}
        testID={tab.id}
        style={[
          isLink ? styles.link : styles.tab,
          isSelected && { backgroundColor: colors.kuv_sem_color_surface_containerLow },
        ]}
      >
        <Typography
          variant={isSelected ? 'body_sm_bold' : 'body_sm_regular'}
          color={isLink ? colors.kuv_sem_color_onSurface_primary : color}
          style={isLink && styles.underlined}
        >
          {translate(tab.title)}
        </Typography>
      </CustomPressable>
    );
  }

  return (
    <View>
      <View style={styles.row}>
        <View role="tablist" style={styles.tabs}>
          {data.map((tab, index) => !tab.navigationAction && draw(tab, index))}
        </View>
        {data.map((tab, index) => tab.navigationAction && draw(tab, index))}
      </View>
      <View style={[styles.content, inProgress && styles.centred]}>
        {inProgress ? (
          <Typography variant="body_md_bold" textAlign="center">
            {translate('DASHBOARD_FRAME.IN_PROGRESS')}
          </Typography>
        ) : (
          renderTabContent(selected)
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', gap: 4 },
  tab: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
  link: { marginStart: 'auto', paddingVertical: 8 },
  underlined: { textDecorationLine: 'underline' },
  content: { height: 210 },
  centred: { justifyContent: 'center', paddingHorizontal: 32 },
});
