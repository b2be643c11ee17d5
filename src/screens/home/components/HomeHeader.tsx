import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { DiscoverButton } from '@/screens/content/discover/components/DiscoverButton';
import { DemoNote } from './DemoNote';
import { ProfileButton } from './ProfileButton';

export function HomeHeader() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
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
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { flex: 1 },
});
