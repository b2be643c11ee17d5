/*
 * Draws a small badge over the corner of its parent, or nothing, depending on the unread set in
 * the store.
 */
import { StyleSheet, View } from 'react-native';
import { BadgeDot } from '@/_shared/design-system/components/badges/BadgeDot';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getUnreadAppliances } from '@/notifications/state/unreadAppliances';

/** Marks a picture while there are unread notifications about one of these appliances, or about `NO_APPLIANCE`. */
export function NoticeDot({ members }: { members: readonly string[] }) {
  const { colors } = useDesignSystem().semanticTkn;
  // The selector yields a boolean, so another notification about an appliance that is already
  // marked changes nothing here. An empty `members` gives false.
  const isShown = useAppSelector((state) => members.some((member) => getUnreadAppliances(state).has(member)));
  return (
    isShown && (
      <View style={styles.corner}>
        <BadgeDot
          backgroundColor={colors.kuv_sem_color_indicator_primary}
          accessibilityLabel={translate('HUBS.CARD.NEW_NOTIFICATIONS')}
        />
      </View>
    )
  );
}

/**
 * The negative offsets push the dot slightly beyond the parent's corner, and `end` follows the
 * reading direction.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: -3, end: -3 } });
