import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { DiscoverButton } from '@/screens/content/discover/components/DiscoverButton';
import { DemoNote } from './DemoNote';
import { ProfileButton } from './ProfileButton';

/** A note of when the values below were right. */
function StaleNote({ moment }: { moment: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box flexDirection="row" alignItems="center" gap={8} accessibilityRole="summary" testID="stale-note">
      <Icon.Monochrome name="icon.cross.cloud" size="xs" colorKey="kuv_sem_color_onSurface_secondary" />
      <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary} style={styles.text}>
        {translate('HUBS.HOME.STALE', { moment })}
      </Typography>
    </Box>
  );
}

export function HomeHeader() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const hasAppliances = useAppSelector(appliancesSlice.selectors.isListLoaded);
  const lastKnown = useLastKnown();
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
      {hasAppliances && lastKnown && !isDemoMode && <StaleNote moment={lastKnown} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { flex: 1 },
});
