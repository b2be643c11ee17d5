/*
 * Stands in for a page while its code loads: it stays blank for the first 400 ms, then shows a
 * column of card shapes and, where going back is possible outside a tab, a back button.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { InTabContext } from './InTabContext';
import { Typography } from '../Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/** The delay before the placeholder is shown. Most screens load faster, and it would only flicker. */
const UNNOTICED_MS = 400;
/**
 * The heights are also the React keys, so no two may be equal.
 */
const CARD_HEIGHTS = [160, 72, 56];

/**
 * The placeholder of a page whose code is still loading. It's part of the start bundle, so it doesn't use `PageFrame`.
 */
export function LoadingPage() {
  const { top } = useSafeAreaInsets();
  const isInTab = use(InTabContext);
  const [isSlow, setIsSlow] = useState(false);
  // If the page is ready after 300 ms, this one is unmounted, which cancels the timer, and the
  // placeholder is never seen.
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), UNNOTICED_MS);
    return () => clearTimeout(timer);
  }, []);
  // Has to stay below the hooks, which must run in every render.
  if (!isSlow) return null;

  // Without a navigator `?.` gives `undefined`, and there is no button.
  const canGoBack = !isInTab && NavigationService.getNavigation()?.canGoBack();
  // The cards are grouped as one progress bar for screen readers. The back button is outside that
  // group, so it can be reached by itself.
  return (
    <Box flex={1} paddingTop={top} backgroundColorKey="kuv_sem_color_surface_low" testID="screen-loading">
      <Box gap={16} padding={16} style={styles.column}>
        {canGoBack && (
          <Box onPress={NavigationService.goBack} style={styles.back}>
            <Typography variant="body_md_bold">{translate('GLOBALS.GENERAL.BACK')}</Typography>
          </Box>
        )}
        <Box
          gap={16}
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}
        >
          {CARD_HEIGHTS.map((height) => (
            <SkeletonBlock key={height} height={height} borderRadiusKey="kuv_sem_border_radius_lg" />
          ))}
        </Box>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  back: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
});
