/*
 * Shows a small menu card over the page and opens the screen that belongs to the tapped row. Its
 * rows come from one constant table, and a tap on a row or on the cover behind the card ends in
 * `onClose`. It holds no state of its own: whether the menu is open is up to the parent that
 * mounts it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ChangeUnit, WaterGoal, WaterStatistics } from '@/generated/icons/widgetPages';

/**
 * `as const` keeps the texts and paths as literal types instead of widening them to `string`.
 * `text` also serves as the React key, so two rows must not share one.
 */
const popupMenuItems = [
  { icon: WaterStatistics, text: 'GLOBALS.DASHBOARD_MENU_DRAWER.ANALYTICS', navigationPath: 'WaterTrackingStatistics' },
  { icon: 'icon.cross.notifications', text: 'NOTIFICATIONS.TITLE', navigationPath: Screen.Notifications },
  { icon: WaterGoal, text: 'HUBS.WIDGET.DAILY_GOAL', navigationPath: 'WTChangeDailyGoal' },
  { icon: ChangeUnit, text: 'HUBS.WIDGET.CHANGE_UNIT', navigationPath: 'WTChangeMeasureUnit' },
] as const;

export function PopupMenu({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const scrim = useDesignSystem().semanticTkn.colors.kuv_sem_color_elevation_scrim;

  // Closing comes first, so that the parent is told to drop the menu before the next screen opens,
  // and it isn't still open when the person comes back.
  const choose = (item: (typeof popupMenuItems)[number]) => {
    onClose();
    NavigationService.navigate(item.navigationPath);
  };

  // The cover precedes the card, so the card is drawn above it and a tap on a row doesn't land on
  // the cover. With a top inset of 47 the card starts at 107.
  return (
    <OverlayWindow onClose={onClose} accessibilityLabel={translate('GLOBALS.GENERAL.MORE')}>
      <Cover onPress={onClose} style={[StyleSheet.absoluteFill, { backgroundColor: scrim }]} />
      <View style={[styles.card, { top: top + 60 }]}>
        {popupMenuItems.map((item, place) => (
          <CustomPressable key={item.text} onPress={() => choose(item)} style={[styles.row, place > 0 && styles.below]}>
            <IconMonochrome name={item.icon} />
            <Typography variant="body_md_bold" numberOfLines={2} style={styles.label}>
              {translate(item.text)}
            </Typography>
          </CustomPressable>
        ))}
      </View>
    </OverlayWindow>
  );
}

/**
 * `end` instead of `right` lets the card change sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { position: 'absolute', end: 16, width: 190, borderRadius: 12, backgroundColor: colors.solidWhite },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 52, paddingHorizontal: 16 },
  below: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.alto },
  label: { flexShrink: 1 },
});
