/*
 * Merges two feeds, the general articles and the habits, into one list according to the chosen
 * filters. Without a filter the habits have a carousel of their own above the list; with one they
 * are sorted in among the others. Filters, favourites and progress live in blogSlice, so this page
 * follows what the filter page stores there. A status page replaces the list while there is
 * nothing to show, and tells apart what failed, what is still loading and what is truly empty.
 */
import { useEffect, type ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ArticleFlatCard } from './components/ArticleFlatCard';
import { BlogArticlesCarousel } from './components/BlogArticlesCarousel';
import { useArticleFeed, useHabits } from './components/useArticleFeed';
import { useArticleFilters } from './components/useArticleFilters';
import type { Article } from './model/Article';
import { shownArticles } from './model/articleFilters';
import { InformationalMediaType } from './model/contentEnums';
import { getTagArticle } from './model/getTagArticle';
import { newestFirst } from './model/newestFirst';
import { openArticle } from './openArticle';
import { blogSlice } from './state/blogSlice';

const { actions, selectors } = blogSlice;

/**
 * Defined outside the component, so the list gets the same function at each render. An article
 * without a tag simply has no category.
 */
const renderArticle = ({ item }: { item: Article }) => (
  <ArticleFlatCard
    image={item.timelineImages[0]}
    category={getTagArticle(item.tag, item.metaTag)[0]?.name}
    title={item.title}
    isVideo={item.mediaType === InformationalMediaType.video}
    isFavorite={item.isFavorite}
    onPress={() => openArticle(item)}
  />
);

const skeleton = (
  <Box gap={8}>
    {[1, 2, 3, 4, 5].map((card) => (
      <SkeletonBlock key={card} height={108} borderRadius={16} />
    ))}
  </Box>
);

/** The filtered articles, newest first. `children` are shown above them. */
export function ArticlesScreen({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const filters = useArticleFilters();
  const { articles, hasMore, hasFailed, retry, loadMore } = useArticleFeed(filters.topics, filters.onlyFavorites);
  const favoriteIds = useAppSelector(selectors.getFavoriteBlogArticles);
  const isFiltering = filters.onlyFavorites || filters.topics.length > 0;
  // They are only shown in the list while it's filtered, so their further pages are only needed then.
  const habitFeed = useHabits(isFiltering);
  // Worked out without a filter too, as the carousel shows them then.
  const habits = shownArticles(habitFeed.articles, favoriteIds, filters);
  const favourites = useAppSelector((state) => selectors.getProgress(state, 'favourites'));

  useEffect(() => {
    dispatch(actions.fetchFavoriteBlogArticles());
  }, [dispatch]);

  // The feeds are only asked again if they failed, but the favourites are always read again.
  function reload() {
    if (hasFailed) retry();
    if (habitFeed.hasFailed) habitFeed.retry();
    dispatch(actions.fetchFavoriteBlogArticles());
  }

  // Both have to be cleared, since either one alone keeps isFiltering true.
  function showAll() {
    dispatch(actions.resetArticlesTopicsFilters());
    dispatch(actions.setShowOnlyFavoriteArticles(false));
  }

  // Sorted after merging, so habits take their place by date instead of following at the end.
  const shown = newestFirst([...shownArticles(articles, favoriteIds, filters), ...(isFiltering ? habits : [])]);
  const showAllButton = { label: translate('BLOG.SHOW_ALL'), onPress: showAll };
  const reason = filters.onlyFavorites ? 'NO_FAVOURITES' : 'NO_ARTICLES';
  // An empty result proves nothing while the favourites themselves are unread: articles can't be
  // matched against a list that hasn't arrived.
  const lacksFavourites = filters.onlyFavorites && favourites !== 'ready';
  const isAwaited = hasMore || (isFiltering && habitFeed.hasMore) || lacksFavourites;
  const isLost = hasFailed || (isFiltering && habitFeed.hasFailed) || (lacksFavourites && favourites === 'failed');
  // A failure outweighs waiting. If only favourites are wanted and reading them failed, the page
  // says 'failed' even though hasMore is true. 'empty' needs both feeds at their end and, for
  // favourites, a list that was read.
  const withoutArticles = isLost ? 'failed' : isAwaited ? 'loading' : 'empty';

  // Under a filter the children and the carousel give way to a heading that can lift the filter.
  const head = isFiltering ? (
    <Heading
      title={translate(filters.onlyFavorites ? 'BLOG.FAVOURITES' : 'BLOG.CHOSEN_TOPICS')}
      link={showAllButton}
      bold
    />
  ) : (
    <Box gap={16}>
      {children}
      {habits.length > 0 && (
        <BlogArticlesCarousel
          sectionTitle={translate('BLOG.HABITS')}
          data={habits}
          onItemPress={(id) => openArticle(habits.find((habit) => habit.id === id))}
        />
      )}
      <PageSection title={translate('BLOG.LATEST')} />
    </Box>
  );
  // Concerns further pages below articles already shown. At the end of the feed it's false, which
  // the list gets as undefined.
  const foot = hasFailed ? (
    <EmptyState
      description={translate('BLOG.MORE_FAILED')}
      button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: retry }}
    />
  ) : (
    hasMore && <SkeletonBlock height={108} borderRadius={16} />
  );
  // The status is left out as soon as one article can be shown, so later failures don't hide the
  // list. The frame doesn't scroll, because the FlatList must do so itself to render only the rows
  // near the view and to notice its end.
  return (
    <PageFrame
      title={translate('BLOG.TITLE')}
      action={{
        iconMonochromeName: 'icon.cross.filter',
        accessibilityLabel: translate('GLOBALS.GENERAL.FILTER'),
        onPress: () => NavigationService.navigate('BlogFilters'),
      }}
      status={shown.length > 0 ? undefined : withoutArticles}
      skeleton={skeleton}
      onRetry={reload}
      emptyState={{
        illustrationName: 'SEARCH',
        title: translate(`BLOG.${reason}_TITLE`),
        description: translate(`BLOG.${reason}_DESCRIPTION`),
        button: isFiltering ? showAllButton : undefined,
      }}
      isScrollable={false}
    >
      <FlatList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={renderArticle}
        onEndReached={loadMore}
        ListHeaderComponent={head}
        ListFooterComponent={foot || undefined}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </PageFrame>
  );
}

/**
 * The negative margin widens the list by 16 on each side and the padding takes it back, so the
 * cards stay in line while the scrolling area is wider.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: -16 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 48 },
});
