/*
 * Keeps a header with the main button at the bottom of the page and unfolds a list of details
 * below it. The button with the chevron changes `isExpanded`, from which `isOpen` follows. An
 * effect then animates `opening` between 0 and 1, and the height of the details is interpolated
 * from it and the measured content. While open, the area stretches over its parent so that the
 * backdrop can cover the page.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/app/core/translate';
import type { BottomSheetPersistentProps } from '../../model/SheetProps';
import { shadowStyle } from '../../model/shadowStyle';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Shield } from '../taps/Shield';
import { Typography } from '../Typography';

/**
 * A sheet that is always visible at the bottom of a page with the page's main button, and can be expanded for details.
 */
export function BottomSheetPersistent(props: BottomSheetPersistentProps) {
  const { data = [], buttonPrimary, action, showExpandControl = false, hideBackDrop = false, onHeightChange } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { bottomSheetPersistent: sheet } = componentTkn;
  // Added as padding inside the sheet, so its background reaches the screen's edge while the
  // content stays above the system's area.
  const { bottom } = useSafeAreaInsets();
  const [isExpanded, setIsExpanded] = useState(false);
  // Without the expand control the user couldn't collapse the sheet by button, so it counts as
  // closed then, whatever `isExpanded` says.
  const isOpen = isExpanded && showExpandControl;

  // Reported by the scroll view, whose content has its full height even while the visible part is
  // 0 high. Until then it is 0, and the details take no room.
  const [contentHeight, setContentHeight] = useState(0);
  // The initializer runs once, so the same animated value lasts through all renders. A new one
  // each time would lose the current position.
  const [opening] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver can't animate a layout property such as the height, so this runs in
    // JavaScript. Toggling midway starts from the current value, without a jump.
    Animated.timing(opening, { toValue: isOpen ? 1 : 0, duration: 240, useNativeDriver: false }).start();
  }, [isOpen, opening]);

  const radius = sheet.kuv_comp_bottomSheetPersistent_cornerRadius;
  const padding = sheet.kuv_comp_bottomSheetPersistent_padding;
  // `onHeightChange` gets the height of the header row alone, without the details and the bottom
  // inset, so expanding doesn't alter it. The row's border is only transparent while closed, not
  // absent, which avoids a shift on opening. The details open up to 360: a content of 200 is shown
  // whole, one of 600 scrolls. While closed they stay rendered, so `aria-hidden` keeps them from
  // screen readers.
  return (
    <View style={[styles.area, isOpen && styles.whole]}>
      {isOpen && !hideBackDrop && (
        <Box
          style={StyleSheet.absoluteFill}
          backgroundColorKey="kuv_sem_color_elevation_scrim"
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
          onPress={() => setIsExpanded(false)}
        />
      )}
      <View
        style={[
          {
            borderTopLeftRadius: radius,
            borderTopRightRadius: radius,
            backgroundColor: sheet.kuv_comp_bottomSheetPersistent_backgroundColor,
            paddingBottom: bottom,
          },
          shadowStyle({
            color: sheet.kuv_comp_bottomSheetPersistent_shadowColor,
            y: -2,
            opacity: 0.12,
            radius: 12,
            elevation: 12,
          }),
        ]}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap={sheet.kuv_comp_bottomSheetPersistent_gap}
          padding={sheet.kuv_comp_bottomSheetPersistent_header_padding}
          minHeight={sheet.kuv_comp_bottomSheetPersistent_header_height}
          onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
          style={{
            borderBottomWidth: sheet.kuv_comp_bottomSheetPersistent_header_borderWidth,
            borderBottomColor: isOpen ? sheet.kuv_comp_bottomSheetPersistent_header_expandedBorderColor : 'transparent',
          }}
        >
          {showExpandControl && (
            <IconButton
              iconMonochromeName={isOpen ? 'icon.common.chevron-down' : 'icon.common.chevron-up'}
              accessibilityLabel={translate(isOpen ? 'DS.GENERAL.SHOW_LESS' : 'DS.GENERAL.SHOW_MORE')}
              color={semanticTkn.colors.kuv_sem_color_onSurface_primary}
              onPress={() => setIsExpanded(!isOpen)}
            />
          )}
          <Box flex={1}>{buttonPrimary && <ActionButton {...buttonPrimary} size="md" isFullWidth />}</Box>
          {action && <IconButton {...action} variant="secondary" />}
          {buttonPrimary && <Shield />}
        </Box>
        <Animated.View
          aria-hidden={!isOpen}
          style={[
            styles.clip,
            { height: opening.interpolate({ inputRange: [0, 1], outputRange: [0, Math.min(contentHeight, 360)] }) },
          ]}
        >
          <DSScrollView onContentSizeChange={(_, height) => setContentHeight(height)}>
            <Box padding={padding} gap={sheet.kuv_comp_bottomSheetPersistent_persistentItem_gap}>
              {data.map(({ id, iconMonochromeName, title, value }) => (
                <Box
                  key={id}
                  flexDirection="row"
                  alignItems="center"
                  gap={sheet.kuv_comp_bottomSheetPersistent_persistentItem_spacer}
                >
                  {iconMonochromeName && <IconMonochrome name={iconMonochromeName} />}
                  <Typography variant="body_md_regular" style={styles.title}>
                    {title}
                  </Typography>
                  <Typography variant="body_md_bold" style={styles.value}>
                    {value}
                  </Typography>
                </Box>
              ))}
            </Box>
          </DSScrollView>
        </Animated.View>
      </View>
    </View>
  );
}

// Set by hand, since the name used by callers has a dot and can't be a function's name.
BottomSheetPersistent.displayName = 'BottomSheet.Persistent';

/**
 * With "box-none" the area itself takes no touches, only its children do. With `hideBackDrop` the
 * page above an open sheet thus stays usable. "flex-end" holds the sheet at the bottom when
 * `whole` stretches the area to the top.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, bottom: 0, left: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  whole: { top: 0 },
  clip: { overflow: 'hidden' },
  title: { flex: 1 },
  value: { flexShrink: 1 },
});
