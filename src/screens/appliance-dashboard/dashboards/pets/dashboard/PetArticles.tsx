/*
 * Loads the first page of articles for the pets' dashboard and shows them in a carousel. The list
 * lives in the shared blog state, so the topics are reset before loading and again when the
 * section is unmounted. Pressing an article reports it to the analytics and then opens it.
 */
import { useCallback, useEffect } from 'react';
import { useBackOnline } from '@/_shared/blocks/page-status/useBackOnline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelContentInteraction } from '@/appliances/analytics/events';
import { MixpanelArticleCategories, MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { BlogArticlesCarousel } from '@/screens/content/articles/components/BlogArticlesCarousel';
import type { Article } from '@/screens/content/articles/model/Article';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';

const { actions, selectors } = blogSlice;

/**
 * An id that isn't in the list still opens the article, but the event then has no title, tags or
 * id.
 */
function onBehavioralCardPress(articles: readonly Article[], idArticle: string) {
  const article = articles.find(({ id }) => id === idArticle);
  mixpanelContentInteraction({
    ctaType: MixpanelCtaTypes.READ_ARTICLE,
    articleTitle: article?.title,
    articleCategory: MixpanelArticleCategories.OTHER_CATEGORY,
    articleMetatag: article?.metaTag.join(','),
    articleID: article?.id,
  });
  NavigationService.navigate(Screen.ArticleDetail, { idArticle: Number(idArticle), isPetDashboard: true });
}

/** Articles about pets. They set the articles' topic to pets until the tabs are closed. */
export function PetArticles() {
  const dispatch = useAppDispatch();
  const { contents } = useAppSelector(selectors.getBehavioralContent);
  const isLoading = useAppSelector((state) => selectors.getProgress(state, 'habits') === 'loading');
  // Needs a stable identity, since the effect below depends on it. A new function in each render
  // would reset the topics and load again each time.
  const ask = useCallback(() => void dispatch(actions.retrieveBehavioralBlogContent({ page: 1 })), [dispatch]);
  useEffect(() => {
    dispatch(actions.resetArticlesTopics());
    ask();
    return () => void dispatch(actions.resetArticlesTopics());
  }, [dispatch, ask]);
  useBackOnline(ask);

  // The section disappears if there is nothing to show after loading. While the first articles
  // load, three undefined entries keep places in the carousel, and articles that are already there
  // stay visible during a reload.
  if (contents.length === 0 && !isLoading) return null;
  return (
    <BlogArticlesCarousel
      sectionTitle={translate('PET.DASHBOARD.ARTICLES')}
      data={contents.length > 0 ? contents : [undefined, undefined, undefined]}
      onItemPress={(id) => onBehavioralCardPress(contents, id)}
    />
  );
}
