/*
 * Draws one appliance as a pressable row that opens its dashboard. useApplianceCardInfos supplies
 * the values for the MAC address, and from them the card derives its colours, its spoken label and
 * a general line of text. LazyEntryView may put a line for the appliance's type in place of the
 * general one. The MAC address is the only prop, so memo keeps a parent's render from repeating
 * this one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { cardLines } from '../model/cardLines';
import { ApplianceActivityStatusFactory } from './ApplianceActivityStatusFactory';
import { useApplianceCardInfos } from './useApplianceCardInfos';

/** One appliance of the home: its picture, its name, what it does and the time left. */
export const ApplianceCard = memo(function ApplianceCard({ macAddress }: { macAddress: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { name, applianceTypeName, portrait, workingState, activity, timeLeft, isOffline, isStale } =
    useApplianceCardInfos(macAddress);
  const isCalm = isOffline || isStale;
  // Red is kept for a fault that is current: when the appliance is offline or its data is stale,
  // the line turns to the secondary colour even if workingState is 'danger'.
  const activityColor =
    workingState === 'danger' && !isCalm ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_onSurface_secondary;
  // Empty parts are dropped before joining, so no stray comma is read out. A name and an activity
  // without a time left give "Oven, Baking".
  const spoken = [name, activity, timeLeft && translate('HUBS.CARD.TIME_LEFT', { time: timeLeft })]
    .filter(Boolean)
    .join(', ');

  // Serves LazyEntryView below as both placeholder and fallback, so the text has the same shape in
  // either case. A stale time is marked as approximate: "0:20" becomes "~ 0:20".
  const generalLine = (
    <View style={styles.state}>
      <Typography variant="body_sm_regular" color={activityColor} numberOfLines={2} style={styles.activity}>
        {activity}
      </Typography>
      {timeLeft && (
        <Typography variant="title_xs" color={isStale ? colors.kuv_sem_color_onSurface_secondary : undefined}>
          {isStale ? `~ ${timeLeft}` : timeLeft}
        </Typography>
      )}
    </View>
  );

  return (
    <Box
      onPress={() => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress })}
      accessibilityRole="button"
      accessibilityLabel={spoken}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      borderRadiusKey="kuv_sem_border_radius_lg"
      style={styles.card}
      testID={`appliance-${macAddress}`}
    >
      <View style={isStale && styles.calm}>
        <ApplianceActivityStatusFactory {...portrait} workingState={workingState} isStill={isStale} />
      </View>
      <View style={styles.texts}>
        <Typography variant="body_md_bold" numberOfLines={2}>
          {name}
        </Typography>
        <LazyEntryView
          point={cardLines}
          for={applianceTypeName}
          props={{ macAddress }}
          placeholder={generalLine}
          fallback={generalLine}
        />
      </View>
      <Icon.Monochrome name="icon.common.chevron-right" size="sm" colorKey="kuv_sem_color_onSurface_secondary" />
    </Box>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    padding: 8,
    paddingRight: 16,
  },
  texts: { flex: 1, gap: 2 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  activity: { flex: 1 },
  calm: { opacity: 0.6 },
});
