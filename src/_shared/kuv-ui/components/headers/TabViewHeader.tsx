/*
 * Draws the bar over a dashboard's tabs, with a back button on the left and, in the middle, a
 * group's name or the selector for appliances. The active group and the current tab come from the
 * store. Going back depends on which screens are open, not on the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { goHome } from '@/app/frame/navigation/goHome';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { ApplianceDropdownSelector } from '@/appliances/components/ApplianceDropdownSelector';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';

const { getCurrentScreenInTabNavigator } = navigationSlice.selectors;

/** Home, or to the list of air conditioners if the dashboard was opened from there. */
function leave() {
  // Popping needs the list to be in the history, so isOpen is asked first. Otherwise the way leads
  // home, for instance when the dashboard was opened from there.
  const list = Screen.AirConditionerHub;
  if (NavigationService.isOpen(list)) NavigationService.popToFirsOrLastOccurrence(list);
  else goHome();
}

/** The header over the tabs of a dashboard: the way back, and the appliance with the others behind its name. */
export function TabViewHeader({ isGroup = false }: { isGroup?: boolean }) {
  const { colors } = useDesignSystem().semanticTkn;
  // The inset counts in both the minimum height and the padding: with 24 the bar is at least 94
  // high, which leaves 70 for its content.
  const { top } = useSafeAreaInsets();
  // Read for single appliances too, since a hook can't be called conditionally. Without an active
  // group the title stays empty.
  const group = useAppSelector(getActiveApplianceGroup);
  // The selector returns a boolean, so a change of tab renders the header again only when it leads
  // to or away from the articles.
  const showsArticles = useAppSelector((state) => getCurrentScreenInTabNavigator(state) === Screen.Blog);
  return (
    <View style={[styles.bar, { minHeight: 70 + top, paddingTop: top }]}>
      <IconButton
        iconMonochromeName="icon.common.arrow-back"
        accessibilityLabel={translate('DS.ACCESSIBILITY.BACK')}
        color={colors.kuv_sem_color_onSurface_primary}
        onPress={leave}
        testID="back"
      />
      <View style={styles.name}>
        {isGroup ? (
          <Typography variant="heading_md" headingLevel={1} numberOfLines={1}>
            {group?.name}
          </Typography>
        ) : (
          <ApplianceDropdownSelector articlesFollow={showsArticles} />
        )}
      </View>
      <View style={styles.noButton} />
    </View>
  );
}

/**
 * The empty view of 44 on the right balances the back button, which keeps the name near the
 * middle. A minWidth of 0 lets a long name shrink instead of pushing the others out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 6,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
  },
  name: { flex: 1, minWidth: 0, alignItems: 'center' },
  noButton: { width: 44 },
});
