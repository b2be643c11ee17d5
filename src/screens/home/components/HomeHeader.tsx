import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { DiscoverButton } from '@/screens/content/discover/components/DiscoverButton';
import { DemoNote } from './DemoNote';
import { ProfileButton } from './ProfileButton';

/** A note that the values below may be outdated. */
function StaleNote() {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box flexDirection="row" alignItems="center" gap={8} accessibilityRole="summary" testID="stale-note">
      <Icon.Monochrome name="icon.cross.cloud" size="xs" colorKey="kuv_sem_color_onSurface_secondary" />
      <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary} style={styles.text}>
        {translate('HUBS.HOME.STALE')}
      </Typography>
    </Box>
  );
}

export function HomeHeader() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // Not shown without appliances.
  const isStale = useAppSelector(
    (state) => appliancesSlice.selectors.isListLoaded(state) && liveSlice.selectors.getStaleSince(state) !== null,
  );
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Typography variant="title_lg" headingLevel={1} style={styles.text}>
          {translate('MY_APPLIANCES.DASHBOARD.TITLE')}
        </Typography>
        <DiscoverButton />
        <ProfileButton />
      </View>
      {isDemoMode && <DemoNote />}
      {isStale && !isDemoMode && <StaleNote />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { flex: 1 },
});
