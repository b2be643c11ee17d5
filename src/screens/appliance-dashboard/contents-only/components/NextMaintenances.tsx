/*
 * Shows the coming care of the active appliance as a strip of cards, the most urgent first. The
 * appliance's type picks a lazily loaded family of maintenance sections, which is narrowed to the
 * appliance, and the maintenance info in the store tells how much remains for each. Until sections
 * and counters are both there, nothing is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { Typography } from '@/_shared/design-system/components/Typography';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useMaintenanceLoad } from '@/screens/support/maintenance/components/useMaintenanceLoad';
import { careTexts } from '@/screens/support/maintenance/model/care';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import type { Care } from '@/screens/support/maintenance/model/MaintenanceSection';
import { sectionsOf } from '@/screens/support/maintenance/model/sectionsOf';
import { useInfoToast } from '../../menus/useInfoToast';
import { nextMaintenancesOf } from '../model/nextMaintenancesOf';

/**
 * With 3 remaining, care counted per day gets the text for days and other care the one for uses.
 * At 0 or below it is due, so no negative number is shown.
 */
function dueText({ per }: Care, remaining: number) {
  if (remaining <= 0) return translate('CONTENTS.DUE');
  return translate(per === 'day' ? 'CONTENTS.DAYS_LEFT' : 'CONTENTS.USES_LEFT', { remaining });
}

interface Props {
  /**
   * Opened as a tab of the appliance dashboard, so it must be one of its screens.
   */
  route: typeof Screen.Maintenance | typeof Screen.MaintenanceCVC;
  /** The maintenance page isn't available yet, so the link only shows a message. */
  isUnavailable: boolean;
}

export function NextMaintenances({ route, isUnavailable }: Props) {
  const appliance = useApplianceRecord();
  const family = useLazyEntry(maintenanceSections, appliance?.applianceTypeName);
  const maintenanceInfo = useAppSelector(activeApplianceMaintenance);
  const toast = useInfoToast();
  // Called before the early return below, as hooks must be, so it also runs while there is nothing
  // to show.
  useMaintenanceLoad();

  const next = nextMaintenancesOf(appliance ? sectionsOf(family.value, appliance) : [], maintenanceInfo);
  // The heading goes too, and its link with it, so the link needs at least one care with a
  // counter.
  if (next.length === 0) return null;
  const comingSoon = () => toast(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, 'ATW.DASHBOARD.COMING_SOON_TITLE');
  const open = () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: route });
  // The cards are keyed by counter, so two cares in the list mustn't share one.
  return (
    <Box gap={8}>
      <Heading
        bold
        title={translate('CVC.DASHBOARD.NEXT_MAINTENANCES')}
        link={{ label: translate('GLOBALS.GENERAL.SEE_ALL'), onPress: isUnavailable ? comingSoon : open }}
      />
      <ScrollView
        horizontal
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {next.map(({ care, remaining }) => (
          <Box key={care.counter} style={styles.card} backgroundColorKey="kuv_sem_color_surface_containerLow">
            <View style={styles.scale} />
            <Typography variant="body_md_bold" numberOfLines={1}>
              {translate(careTexts(care).name)}
            </Typography>
            <Typography variant="body_sm_regular" numberOfLines={1}>
              {`${dueText(care, remaining)}.`}
            </Typography>
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}

/**
 * The strip's margin of -16 and the cards' padding of 16 cancel out: the first card lines up with
 * the heading, yet the cards scroll 16 further out on both sides. `flexGrow` lets a few cards fill
 * the width; none gets narrower than 200, so more of them make the strip scroll.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  cards: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  card: { flexGrow: 1, minWidth: 200, padding: 16, gap: 4, borderRadius: 10 },
  scale: { height: 6, borderRadius: 3, marginBottom: 8, ...gradientFill(['#258bb7', '#fedb39', '#8b0a0a'], 90) },
});
