/*
 * Shows one article, taken from the store if a list already has it and requested by its id
 * otherwise. Until it arrives, a skeleton is filled with whatever the news knows about it, and a
 * failed request offers a retry. The header follows the scrolling of the text, and a category from
 * the route or the article turns the page into one about energy providers, with its own bar and
 * closing button.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isNews } from '../discover/model/news';
import { newsText } from '../discover/newsText';
import { EnergyProviderBar } from '../energy-providers/components/EnergyProviderBar';
import { hintsTipsSlice } from '../hints/state/hintsTipsSlice';
import { renderTagAndDate, renderTitleAndContent } from './components/articleParts';
import { ArticleText } from './components/ArticleText';
import { DescriptionImage } from './components/DescriptionImage';
import { FavouriteButton } from './components/FavouriteButton';
import { TITLE_BACK_HEADER_HEIGHT, TitleBackHeader } from './components/TitleBackHeader';
import { useRetreatingHeader } from './components/useRetreatingHeader';
import type { Article } from './model/Article';
import { blogSlice } from './state/blogSlice';

const { actions, selectors } = blogSlice;

/** The article from any list in the store, else requested by its id. It's kept when the lists change. */
function useArticle(id: number) {
  const dispatch = useAppDispatch();
  // The route gives a number, but the store looks articles up by text: 110 is found as '110'.
  const found = useAppSelector((state) => selectors.findArticle(state, String(id)));
  const hasFailed = useAppSelector((state) => selectors.getProgress(state, 'article') === 'failed');

  // Runs again when found changes. A requested article is stored as the detail, becomes found and
  // is stored once more, which ends the round. When a change of language empties the store, found
  // is undefined again and the article is requested anew. The void keeps React from taking the
  // dispatched action for a cleanup function.
  useEffect(
    () => void dispatch(found ? actions.setArticleDetail(found) : actions.retrieveArticle(id)),
    [dispatch, found, id],
  );
  return { article: found, hasFailed, retry: () => dispatch(actions.retrieveArticle(id)) };
}

/** Only articles with a type are in the article lists, and so would appear among the favourites. */
const canBeKept = ({ contentType }: Article) => contentType !== null;

/** Shows the picture and the title at once if the article was opened from the news. */
function ArticleSkeleton({ id }: { id: number }) {
  // Filtered outside the selector, as a new array from inside it would make the component render
  // after every action.
  const news = useAppSelector(hintsTipsSlice.selectors.getDiscoverNews).filter(isNews);
  // An id that isn't in the news leaves both undefined, and just the plain skeleton is shown.
  const { title, imagePath } = news.find((item) => Number(item.id) === id) ?? {};
  return (
    <Box gap={16}>
      {!!imagePath && <DescriptionImage imgUrl={imagePath} />}
      {renderTagAndDate('', '', true)}
      {!!title && renderTitleAndContent({ title: newsText(title), removeMargin: true })}
      {renderTitleAndContent({ isLoading: true })}
    </Box>
  );
}

export function ArticleDetailScreen() {
  const { params } = useKuvRoute<'ArticleDetail'>();
  const { article, hasFailed, retry } = useArticle(params.idArticle);
  const header = useRetreatingHeader();
  const { top, bottom } = useSafeAreaInsets();
  // The route's category wins and is known before the article is, so the closing button is right
  // from the first render. The provider bar still waits for the article.
  const liferayCategory = params.liferayCategory ?? article?.liferayCategory;
  const xClose = !!liferayCategory;

  // The column starts below the header, which lies over the scroll view: the top padding is the
  // inset plus the header's height. With a bottom inset of 34 the bottom padding is 66. The keys
  // give another article its own button and text, without state from the former one.
  return (
    <Box flex={1} overflow="hidden" backgroundColorKey="kuv_sem_color_surface_low">
      <TitleBackHeader xClose={xClose} isBgRed={false} style={header.style} onGoBack={NavigationService.goBack}>
        {article && canBeKept(article) && <FavouriteButton key={article.id} id={article.id} />}
      </TitleBackHeader>
      <DSScrollView
        onScroll={header.onScroll}
        scrollEventThrottle={32}
        contentContainerStyle={[
          styles.column,
          { paddingTop: top + TITLE_BACK_HEADER_HEIGHT, paddingBottom: 32 + bottom },
        ]}
      >
        {article ? (
          <ArticleText key={article.id} article={article} />
        ) : (
          <PageStatus
            status={hasFailed ? 'failed' : 'loading'}
            skeleton={<ArticleSkeleton id={params.idArticle} />}
            onRetry={retry}
          />
        )}
      </DSScrollView>
      {article && xClose && <EnergyProviderBar liferayCategory={liferayCategory} />}
    </Box>
  );
}

/**
 * At the full width of 640 the text has 608, as 16 are padded on each side.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', gap: 16, paddingHorizontal: 16 },
});
