import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { renderWCOnlyHistory } from '@/screens/content/articles/wine-cellar/components/renderWCOnlyHistory';
import { getGroupedDailyActivities } from '@/screens/content/articles/wine-cellar/model/activities';
import { openLinkToAppOrWebsite } from '@/screens/content/campaigns/openLinkToAppOrWebsite';
import { getActivities } from '../../state/wineSelectors';
import type { ExploreBanner } from '../useBanners';
import { HistoryGroup, type HistoryGroupProps } from './HistoryGroup';

interface OnlyHistoryProps extends Omit<HistoryGroupProps, 'activities'> {
  banners: readonly ExploreBanner[];
}

const MOST = 40;

/** What has happened in the cellar lately, without the articles. */
export function OnlyHistory({ banners, ...cards }: OnlyHistoryProps) {
  const { width } = useWindowDimensions();
  const days = getGroupedDailyActivities(useAppSelector(getActivities).slice(0, MOST));
  return (
    <DSScrollView style={styles.list} contentContainerStyle={styles.content}>
      {renderWCOnlyHistory(
        days,
        banners,
        (activities) => (
          <HistoryGroup activities={activities} {...cards} />
        ),
        (app, website) => void openLinkToAppOrWebsite(app, website),
        width,
      )}
      <View style={styles.link}>
        <LinkButton
          label={translate('WC.BLOG.WHOLE_HISTORY')}
          onPress={() => NavigationService.navigate('WineHistoryList')}
        />
      </View>
    </DSScrollView>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 130 },
  link: { alignItems: 'center' },
});
