/*
 * Draws one appliance as a pressable row: icon, label, the status content passed as children, an
 * optional schedule line and badges. The card holds no state. It works out the unread count, the
 * paused pass and whether the appliance can be removed from its props on each render, and reports
 * presses through two callbacks. The remove button sits beside the pressable area, not in it, so a
 * press on it doesn't also open the appliance.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { getApplianceIconHubNew } from '@/media/icons/model/getApplianceIconHubNew';
import type { NotificationEntry } from '@/notifications/model/notificationRecords';
import { disenrollmentOf } from '../maintenance/model/disenrollmentOf';
import type { DisenrollmentRequest } from '../maintenance/model/DisenrollmentRequest';
import { isContentsOnly, type Appliance } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { getApplianceLabel } from '../model/applianceNames';
import type { TankSubscription } from '../model/tankPass';

/**
 * What the list that shows the card has to supply. `index` plays no part in the drawing and is
 * only handed back with `item` on a press. `online` only switches the icon between its normal and
 * its disabled look.
 */
export interface ApplianceMainCardProps {
  item: Appliance;
  index: number;
  online: boolean;
  onItemPress: (item: Appliance, index: number) => void;
  /** The next program that an air conditioner starts by itself. */
  acSchedule?: { title: string; subtitle: string; badge?: string | null } | null;
  onDisenrollButtonPress: (request: DisenrollmentRequest) => void;
  /** What the appliance is doing. */
  children?: ReactNode;
}

/**
 * Values from the store, kept apart from the exported props so that a container can fill them in
 * and its own callers needn't know of them.
 */
interface Connected {
  isDemoMode: boolean;
  applianceCommands: Readonly<Record<string, ApplianceCommands | undefined>>;
  notifications: readonly NotificationEntry[];
  /**
   * Keyed by serial number, whereas notifications are matched by MAC address.
   */
  dosivantSubscriptions: Readonly<Record<string, TankSubscription | undefined>>;
}

/** An appliance on the home's list. One that the app can't reach is removed from here. */
export function ApplianceMainCard(props: ApplianceMainCardProps & Connected) {
  const { item, index, online, onItemPress, acSchedule, onDisenrollButtonPress, children, isDemoMode } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { macAddress, serialNumber = '', applianceTypeName, seriesVersion } = item;
  const name = getApplianceLabel(item);
  // Of three notices, two for this appliance and one of those already `readed`, the count is 1. At
  // 0 the badge isn't rendered.
  const unread = props.notifications.filter((notice) => notice.macAddress === macAddress && !notice.readed).length;
  // An appliance without a subscription counts as not suspended.
  const isSuspended = props.dosivantSubscriptions[serialNumber]?.isSuspended ?? false;
  // Also decides the right padding of the row, so that the space for the button appears and goes
  // together with it.
  const isRemovable = isContentsOnly(item) && !isDemoMode;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingRight={isRemovable ? 8 : 0}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      borderRadiusKey="kuv_sem_border_radius_lg"
    >
      <Box
        onPress={() => onItemPress(item, index)}
        accessibilityRole="button"
        borderRadiusKey="kuv_sem_border_radius_lg"
        style={styles.card}
      >
        <Icon.State
          name={getApplianceIconHubNew(applianceTypeName, seriesVersion)}
          variant={online ? 'default' : 'disabled'}
        />
        <View style={styles.texts}>
          <Typography variant="body_md_bold" numberOfLines={2}>
            {name}
          </Typography>
          {children}
          {acSchedule && (
            <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary} numberOfLines={1}>
              {[acSchedule.title, acSchedule.subtitle, acSchedule.badge].filter(Boolean).join(' · ')}
            </Typography>
          )}
        </View>
        {isSuspended && <Badges.State variant="warning" label={translate('APPLIANCES.CARD.PASS_PAUSED')} />}
        {unread > 0 && <Badges.Standard type="digit" label={String(unread)} />}
      </Box>
      {isRemovable && (
        <Button.Icon
          variant="ghost"
          size="sm"
          iconMonochromeName="icon.cross.delete"
          accessibilityLabel={translate('APPLIANCES.CARD.REMOVE', { name })}
          onPress={() => onDisenrollButtonPress(disenrollmentOf(item))}
        />
      )}
    </Box>
  );
}

/**
 * `flex: 1` on the card leaves the remove button its own width, and on the texts it makes a long
 * name wrap or end in an ellipsis instead of pushing the badges out.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 2 },
});
