/*
 * Lays out a page's top row: an optional button at the start, a flexible middle and up to two
 * buttons at the end. The middle shows a title, an appliance selector, a progress stepper or a
 * search field, depending on which props are given and on `type`. When there is a title, spacers
 * take the places of absent buttons, so both sides keep the same width and the title stands in the
 * middle. The component keeps no state; presses go straight to the callbacks in its props.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import type { AnyIcon } from '../../model/AnyIcon';
import { Box } from '../Box';
import { IconButton } from '../button/IconButton';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { SearchBar, type SearchBarProps } from '../input/SearchBar';
import { ProgressStepper, type ProgressStepperProps } from '../page/ProgressStepper';
import { Typography } from '../Typography';

export interface NavigationTopBarProps {
  /** "dashboard" has an appliance selector; "detail" a progress bar or a search field instead of the title. */
  type?: 'dashboard' | 'secondary' | 'detail';
  /** A finished text, or a text key. */
  title?: string;
  /**
   * Its presence decides whether the start button is drawn at all; `isLeftClose` alone shows
   * nothing.
   */
  leftAction?: () => void;
  /** A cross instead of the back arrow, for a page that is left without finishing it. */
  isLeftClose?: boolean;
  /**
   * Without it there is no end button, and the icon name, colour and label for it have no effect.
   */
  rightAction?: () => void;
  rightIconName?: AnyIcon;
  /**
   * For the end button alone; the start button and `furtherAction` keep the common colour.
   */
  rightIconColor?: string;
  /** A second button, before the right one. */
  furtherAction?: { iconMonochromeName: AnyIcon; accessibilityLabel: string; onPress: () => void };
  /**
   * Falls back to a general text for "more", so another icon needs its own label for screen
   * readers.
   */
  rightAccessibilityLabel?: string;
  backgroundColor?: string;
  /**
   * Drawn only with type "dashboard"; the other types ignore it.
   */
  appliance?: { label: string; onPress: () => void };
  /**
   * This and `searchBar` need type "detail". They don't suppress a title, which is drawn with each
   * type if it's given.
   */
  progressStepper?: ProgressStepperProps;
  searchBar?: SearchBarProps;
}

/** Names given by people have to be shown literally, so only texts in the form of a key are translated. */
const shown = (title: string) => (/^[A-Z0-9_&]+(\.[A-Z0-9_&]+)+$/.test(title) ? translate(title) : title);

export function NavigationTopBar({
  type = 'secondary',
  title,
  leftAction,
  isLeftClose = false,
  rightAction,
  rightIconName = 'icon.cross.more',
  rightIconColor,
  furtherAction,
  rightAccessibilityLabel,
  backgroundColor,
  appliance,
  progressStepper,
  searchBar,
}: NavigationTopBarProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { navigationTopBar: bar } = componentTkn;
  const color = semanticTkn.colors.kuv_sem_color_onSurface_primary;
  // With a title, or with the action of that side, the padding is 10 less: a token of 16 would
  // become 6. A title lowers both sides, as a spacer then stands where a button is absent.
  const padding = bar.kuv_comp_navigationTopBar_padding;

  // `furtherAction` adds a second spacer at the start to balance its button: back, spacer, title,
  // further, right makes two widths on either side. That spacer is there even without a title.
  return (
    <View
      style={[
        styles.bar,
        {
          minHeight: bar.kuv_comp_navigationTopBar_height,
          gap: bar[`kuv_comp_navigationTopBar_${type}_gap`],
          // The icon of a button is aligned with the margin; its round background extends beyond it.
          paddingStart: title || leftAction ? padding - 10 : padding,
          paddingEnd: title || rightAction ? padding - 10 : padding,
          backgroundColor: backgroundColor ?? bar.kuv_comp_navigationTopBar_backgroundColor,
        },
      ]}
    >
      {leftAction ? (
        <IconButton
          iconMonochromeName={isLeftClose ? 'icon.common.close' : 'icon.common.arrow-back'}
          accessibilityLabel={translate(isLeftClose ? 'DS.ACCESSIBILITY.CLOSE' : 'DS.ACCESSIBILITY.BACK')}
          color={color}
          onPress={leftAction}
        />
      ) : (
        title && <View style={styles.noButton} />
      )}
      {furtherAction && <View style={styles.noButton} />}
      <Box flex={1}>
        {type === 'dashboard' && appliance && (
          <CustomPressable
            onPress={appliance.onPress}
            style={[
              styles.appliance,
              {
                minHeight: bar.kuv_comp_applianceDropdown_height,
                minWidth: bar.kuv_comp_applianceDropdown_minWidth,
                paddingStart: bar.kuv_comp_applianceDropdown_paddingLeft,
                paddingEnd: bar.kuv_comp_applianceDropdown_padding,
                borderRadius: bar.kuv_comp_applianceDropdown_cornerRadius,
                backgroundColor: bar.kuv_comp_applianceDropdown_backgroundColor,
              },
            ]}
            pressableStyle={{
              borderRadius: bar.kuv_comp_applianceDropdown_cornerRadius,
              backgroundColor: semanticTkn.colors.kuv_sem_color_stateLayer_neutral,
            }}
          >
            <Typography variant="body_md_bold" numberOfLines={1} style={styles.label}>
              {appliance.label}
            </Typography>
            <IconMonochrome name="icon.common.chevron-down" />
          </CustomPressable>
        )}
        {type === 'detail' && progressStepper && <ProgressStepper {...progressStepper} />}
        {type === 'detail' && searchBar && <SearchBar {...searchBar} />}
        {!!title && (
          <Typography variant="heading_md" textAlign="center" numberOfLines={2} headingLevel={1}>
            {shown(title)}
          </Typography>
        )}
      </Box>
      {furtherAction && <IconButton {...furtherAction} color={color} />}
      {rightAction ? (
        <IconButton
          iconMonochromeName={rightIconName}
          accessibilityLabel={rightAccessibilityLabel ?? translate('DS.ACCESSIBILITY.MORE')}
          color={rightIconColor ?? color}
          onPress={rightAction}
        />
      ) : (
        title && <View style={styles.noButton} />
      )}
    </View>
  );
}

NavigationTopBar.displayName = 'Navigation.TopBar';

/**
 * `label` may shrink, so a long appliance name is cut to its one line instead of pushing the
 * chevron out.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  appliance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    alignSelf: 'center',
  },
  label: { flexShrink: 1 },
  // The width of a button, so that the title stays centred.
  noButton: { width: 44 },
});
