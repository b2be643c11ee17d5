/*
 * Loads the unfiltered history and shows either a page status or a scrolling list of days with
 * banners between them, ending in a link to the whole history. Activities are cut to a limit,
 * grouped by day and handed to renderWCOnlyHistory, which calls back for each day's group.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { noFilters } from '../../history/model/historyFilters';
import { useHistory } from '../../history/useHistory';
import { WineRowsSkeleton } from '../../list/components/WineRowsSkeleton';
import { getGroupedDailyActivities } from '../model/activities';
import type { ExploreBanner } from '../useBanners';
import { renderWCOnlyHistory } from './renderWCOnlyHistory';
import { HistoryGroup, type HistoryGroupProps } from './HistoryGroup';

interface OnlyHistoryProps extends Omit<HistoryGroupProps, 'activities'> {
  banners: readonly ExploreBanner[];
}

/**
 * Counts activities, not days. The cut comes before the grouping, so with 45 activities the last
 * five are left out and the last day shown may be incomplete.
 */
const MOST = 40;

/** The cellar's recent history without articles. */
export function OnlyHistory({ banners, ...cards }: OnlyHistoryProps) {
  const { width } = useWindowDimensions();
  const { activities, status, reload } = useHistory(noFilters);
  // Any status replaces the whole list, including its banners and the link.
  if (status) {
    return (
      <PageStatus
        status={status}
        onRetry={reload}
        skeleton={<WineRowsSkeleton />}
        emptyState={{
          illustrationName: 'SEARCH',
          title: translate('WC.WINE_HISTORY.EMPTY_TITLE'),
          description: translate('WC.WINE_HISTORY.EMPTY_DESCRIPTION'),
        }}
      />
    );
  }
  // One row is one day here, so banners are placed by the number of days, however many bottles
  // each holds.
  return (
    <DSScrollView style={styles.list} contentContainerStyle={styles.content}>
      {renderWCOnlyHistory(
        getGroupedDailyActivities(activities.slice(0, MOST)),
        banners,
        (day) => (
          <HistoryGroup activities={day} {...cards} />
        ),
        (banner) => banner.buttonOnPress(),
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

/**
 * The margin and the padding cancel out: the content stays in line with the page, but the groups,
 * which have negative margins themselves, can reach the edges without being clipped by the list.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 130 },
  link: { alignItems: 'center' },
});
