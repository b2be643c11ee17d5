/*
 * Shows the button that opens the drawer of news and promotions, with a dot while the
 * configuration state reports something new. The press itself doesn't clear that flag;
 * `DiscoverDrawerScreen` does so once it is mounted.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';

/** Opens the news and promotions. A dot tells of those that the person hasn't seen. */
export function DiscoverButton() {
  // Drives both the dot and the label, so that a screen reader also tells of what is new.
  const hasNews = useAppSelector(configSlice.selectors.getNewDiscovery);
  return (
    <View>
      <IconButton
        iconMonochromeName="icon.common.news"
        accessibilityLabel={translate(hasNews ? 'NEWS.OPEN_WITH_NEW' : 'NEWS.OPEN')}
        testID="discover-button"
        onPress={() => NavigationService.navigate('DiscoverDrawer')}
      />
      {hasNews && <Box backgroundColorKey="kuv_sem_color_accent_primary" style={styles.dot} />}
    </View>
  );
}

/**
 * The dot overlaps the button, so `pointerEvents: 'none'` lets a press on it reach the button. Its
 * radius of 5 is half its size of 10, which makes it a circle.
 */
const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 6, end: 6, width: 10, height: 10, borderRadius: 5, pointerEvents: 'none' },
});
