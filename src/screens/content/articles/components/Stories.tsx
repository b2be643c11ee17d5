import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { openArticle } from '../openArticle';
import { blogSlice, type StorySubject } from '../state/blogSlice';
import { BlogArticlesCarousel } from './BlogArticlesCarousel';

const { actions, selectors } = blogSlice;

/** The articles that explain a subject, for the foot of a page about it. Nothing until they have loaded. */
export function Stories({ subject }: { subject: StorySubject }) {
  const dispatch = useAppDispatch();
  const articles = useAppSelector((state) => selectors.getStories(state, subject));
  useEffect(() => void dispatch(actions.retrieveStories(subject)), [dispatch, subject]);

  if (!articles?.length) return null;
  return (
    <BlogArticlesCarousel
      sectionTitle={translate('BLOG.GOOD_TO_KNOW')}
      data={articles}
      onItemPress={(id) => openArticle(articles.find((article) => article.id === id))}
    />
  );
}
