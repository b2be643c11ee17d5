/*
 * Shows a line with a crossed-out cloud and the moment of the last known data. The outer component
 * decides whether the line is due, and the inner one draws it and calls usePushesPage.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Remark } from '@/_shared/design-system/components/Remark';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useLastKnown } from '@/appliances/hooks/useLastKnown';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

/**
 * A component of its own because hooks can't be called conditionally: this way usePushesPage runs
 * only while the note is mounted.
 */
function Note({ moment }: { moment: string }) {
  usePushesPage('HUBS.HOME.STALE');
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={8}
      accessibilityRole="summary"
      style={styles.note}
      testID="stale-note"
    >
      <Icon.Monochrome name="icon.cross.cloud" size="xs" colorKey="kuv_sem_color_onSurface_secondary" />
      <Remark style={styles.text}>{translate('HUBS.HOME.STALE', { moment })}</Remark>
    </Box>
  );
}

/** Without a live connection it tells when the cards were right. It stays in sight while they scroll. */
export function LastKnownNote() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const hasAppliances = useAppSelector(appliancesSlice.selectors.isListLoaded);
  const lastKnown = useLastKnown();
  // Three conditions must hold: the list is loaded, a last known moment exists, and the demo is
  // off.
  return hasAppliances && lastKnown && !isDemoMode && <Note moment={lastKnown} />;
}

const styles = StyleSheet.create({
  note: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  text: { flex: 1 },
});
