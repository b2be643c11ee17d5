/*
 * Shows the news as a scrolling list of cards under a row of category chips. The parent holds the
 * chosen category; useDiscoverItems fetches the items for it, and those that pass isNews become
 * the cards. The categories themselves are requested separately when the section mounts, and their
 * ids serve both as the chips' values and to name the tag on a card. The way to the articles above
 * the cards and the stories below them appear only while all categories are shown.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { Box } from '@/_shared/design-system/components/Box';
import { EditorialCard } from '@/_shared/design-system/components/cards/EditorialCard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { retrieveDiscoverCategories } from '@/session/configuration/configThunks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { Stories } from '../../articles/components/Stories';
import { hintsTipsSlice } from '../../hints/state/hintsTipsSlice';
import { ALL_NEWS, isNews, newsCategories, newsTagOf, type NewsItem } from '../model/news';
import { newsText } from '../newsText';
import { openNewsItem } from '../openNewsItem';
import { useDiscoverItems } from './useDiscoverItems';

const skeleton = (
  <Box gap={12}>
    <EditorialCard isLoading />
    <EditorialCard isLoading />
  </Box>
);

const moreToRead = <Stories subject="discovery" />;

interface NewsSectionProps {
  /** The category's id. */
  selected: string;
  setSelected: (category: string) => void;
}

/** The news, of all categories or of one. */
export function NewsSection({ selected, setSelected }: NewsSectionProps) {
  const dispatch = useAppDispatch();
  const categories = newsCategories(useAppSelector(configSlice.selectors.getDiscoverCategories));
  const { items, pending, reload } = useDiscoverItems(selected);
  // Deals arrive in the same list as the news, so they are taken out here. A response with nothing
  // but deals therefore leaves no cards and leads to the empty state.
  const news = items.filter(isNews);

  // The void keeps the effect from returning the result of the dispatch, which React would take
  // for a cleanup function.
  useEffect(() => void dispatch(retrieveDiscoverCategories({ inBackground: true })), [dispatch]);

  const choices = categories.map(({ id, categoryKey }) => ({ value: id, label: newsText(categoryKey) }));
  // A tag that is a category's id gets that category's translated label. Another tag, such as the
  // topic of an article, matches no chip and is shown as it is.
  const nameOf = (tag?: string) => choices.find(({ value }) => value === tag)?.label ?? tag;

  const renderItem = ({ item }: { item: NewsItem }) => (
    <EditorialCard
      id={String(item.id)}
      size="small"
      width="100%"
      variant={item.isPromo ? 'new' : 'default'}
      image={contentPicture('article', item.imagePath)}
      tag={nameOf(newsTagOf(item))}
      title={newsText(item.title)}
      description={newsText(item.description)}
      onPress={() => {
        // The whole filtered list goes into the store before the item opens, so it is already
        // there when openNewsItem navigates.
        dispatch(hintsTipsSlice.actions.storeDiscoverAndNews(news));
        openNewsItem(item);
      }}
    />
  );
  const toArticles = (
    <List.Item>
      <Item.Semantic
        interactionType="navigation"
        leadingIcon={{ iconMonochromeName: 'icon.common.favorite-outline' }}
        title={translate('NEWS.ARTICLES')}
        onPress={() => NavigationService.navigate('Articles')}
      />
    </List.Item>
  );
  const emptyState = {
    illustrationName: 'SEARCH',
    title: translate('NEWS.SECTION.NO_CONTENT_TITLE'),
    description: translate('NEWS.SECTION.NO_CONTENT_DESCRIPTION'),
  } as const;
  // The key gives each category a list of its own, which starts at the top instead of keeping the
  // scroll position of the last one. While there are no cards, PageStatus tells why: pending is
  // 'loading' or 'failed', and undefined, after a new response or in the demo, counts as 'empty'.
  return (
    <Box flex={1} gap={12}>
      <ChipRow choices={choices} value={selected} onChange={setSelected} />
      <FlatList
        key={selected}
        data={news}
        keyExtractor={({ id }, place) => `${id ?? place}_news_item`}
        renderItem={renderItem}
        initialNumToRender={4}
        ListHeaderComponent={selected === ALL_NEWS ? toArticles : undefined}
        ListFooterComponent={selected === ALL_NEWS ? moreToRead : undefined}
        ListEmptyComponent={
          <PageStatus status={pending ?? 'empty'} skeleton={skeleton} emptyState={emptyState} onRetry={reload} />
        }
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  // To the edges of the page, for the carousel at its foot.
  list: { marginHorizontal: -16 },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 48 },
});
