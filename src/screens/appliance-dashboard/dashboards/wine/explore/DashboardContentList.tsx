/*
 * Combines articles from useArticles, recent history from the store and banners into one list of
 * entries. The history is requested on opening and whenever the cellar changes, while the articles
 * hook takes care of loading more and retrying. Either the history alone is shown or the mixed
 * list, and both report a tapped card through the same errand state, which opens the drawers.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import type { HistoryErrand } from '../history/components/EventCard';
import { HistoryDrawers } from '../history/components/HistoryDrawers';
import { useWishlist } from '../history/useWishlist';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getActivities } from '../state/wineSelectors';
import { getArticlesAndHistoryData } from './model/activities';
import { ContentEntry } from './components/ContentEntry';
import { ExploreHead } from './components/ExploreHead';
import { InformationalRow } from './components/InformationalRow';
import { OnlyHistory } from './components/OnlyHistory';
import { bannersInList } from './model/bannersInList';
import { useArticles } from './useArticles';
import { useBanners } from './useBanners';

/** The maximum number of recent entries. The history page has all of them. */
const RECENT = 16;

/**
 * Needs no props or state, so one element outside the component is enough.
 */
const skeleton = (
  <Box gap={16}>
    <SkeletonBlock height={178} borderRadius={8} />
    <SkeletonBlock height={370} borderRadius={8} />
  </Box>
);

/** A cellar's Explore page: articles about wine, mixed with the cellar's recent history and promotions. */
export function DashboardContentList() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { articles, onlyFavorites, hasTopics, hasFailed, withoutArticles, retry, loadMore, showAll } = useArticles();
  const onlyHistory = useAppSelector(blogSlice.selectors.getWCOnlyHistoryDisplay);
  // Cut here and not inside the selector, which would return a new array each time and cause a
  // render for every change of the store.
  const recent = useAppSelector(getActivities).slice(0, RECENT);
  const banners = useBanners();
  const wishlist = useWishlist();
  // What a card has asked for. As long as it's undefined, no drawers are rendered.
  const [errand, setErrand] = useState<HistoryErrand>();

  // Asks for the newest entries only. Without fromStats a failure doesn't mark the whole history
  // as failed.
  useEffect(() => {
    const sort = { sortBy: 'date', sortType: 'desc' } as const;
    dispatch(wineCellarSlice.actions.retrieveAllActivities({ macAddress, offset: 0, limit: RECENT, sort }));
  }, [dispatch, macAddress]);

  // History would not match a choice of topics or favourites, so it's left out for both.
  const showsHistory = !hasTopics && !onlyFavorites;
  // The model returns objects whose values are the entries, so they are flattened into one list.
  const entries = getArticlesAndHistoryData(articles, showsHistory ? recent : [], onlyFavorites).flatMap(Object.values);
  // Banners are matched to entries by index, so this must use the length of the very list that is
  // rendered. Favourites are shown without promotions.
  const following = bannersInList(entries.length, onlyFavorites ? [] : banners, ({ cardBackgroundImg }) =>
    Boolean(cardBackgroundImg),
  );
  // Given to both views, so that their cards behave alike. The wishlist comes from one hook call,
  // which the drawers share, so a change made there also shows on the cards.
  const cards = { isOnWishlist: wishlist.isOnWishlist, onOpen: setErrand };

  // The frame doesn't scroll, because the list does so itself and needs that to render only what
  // is near the screen. If there are no entries, PageStatus covers loading, failure and emptiness,
  // and its button to show all appears only if topics or favourites narrow the list. If a later
  // page fails, the entries stay and the footer offers the retry, so the two never show together.
  return (
    <PageFrame
      title={translate('WC.DASHBOARD_MENU.EXPLORE')}
      action={{
        iconMonochromeName: 'icon.cross.filter',
        accessibilityLabel: translate('GLOBALS.GENERAL.FILTER'),
        onPress: () => NavigationService.navigate('BlogFilters'),
      }}
      isScrollable={false}
    >
      {onlyHistory ? (
        <OnlyHistory banners={banners} {...cards} />
      ) : (
        <FlatList
          data={entries}
          keyExtractor={({ article }) => article.id}
          renderItem={({ item: { article, history, groupedRecentActivities }, index }) => (
            <ContentEntry
              days={[...groupedRecentActivities, ...(history.length > 0 ? [history] : [])]}
              article={article}
              banner={following[index]}
              {...cards}
            />
          )}
          ListHeaderComponent={
            <Box gap={16}>
              <ExploreHead />
              {entries.length > 0 && (
                <>
                  <PageSection title={translate('WC.BLOG.AT_A_GLANCE')}>
                    <InformationalRow articles={articles} />
                  </PageSection>
                  <PageSection title={translate('WC.BLOG.LATELY')} />
                </>
              )}
            </Box>
          }
          ListEmptyComponent={
            <PageStatus
              status={withoutArticles}
              skeleton={skeleton}
              onRetry={retry}
              emptyState={{
                illustrationName: 'SEARCH',
                title: translate(onlyFavorites ? 'BLOG.NO_FAVOURITES_TITLE' : 'WC.BLOG.EMPTY_STATE_TITLE'),
                description: translate(
                  onlyFavorites ? 'BLOG.NO_FAVOURITES_DESCRIPTION' : 'WC.BLOG.EMPTY_STATE_DESCRIPTION',
                ),
                button: showsHistory ? undefined : { label: translate('BLOG.SHOW_ALL'), onPress: showAll },
              }}
            />
          }
          ListFooterComponent={
            hasFailed && entries.length > 0 ? (
              <EmptyState
                description={translate('BLOG.MORE_FAILED')}
                button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: retry }}
              />
            ) : undefined
          }
          onEndReached={loadMore}
          initialNumToRender={2}
          maxToRenderPerBatch={2}
          windowSize={7}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      )}
      {errand && <HistoryDrawers errand={errand} wishlist={wishlist} onClose={() => setErrand(undefined)} />}
    </PageFrame>
  );
}

/**
 * The negative margin lets the list reach 16 further on both sides, and the padding of 16 moves
 * the content back to its place. The cards thus line up with the rest of the page, while the
 * scrolling area is 32 wider. The bottom padding lets the last card scroll well clear of the lower
 * edge.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 130 },
});
