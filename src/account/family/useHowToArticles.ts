/*
 * Connects a lazily loaded article service with the store and gives its articles in the form of
 * how-tos. Until the service has come the list is empty; then all articles are requested, and the
 * selector passes them on once they are stored.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useWhen } from '@/app/core/useWhen';
import { howToArticles } from './model/howToArticles';
import type { HowTo } from './model/howTos';

/** The content service's articles about family sharing, as soon as they have come. */
export function useHowToArticles() {
  const dispatch = useAppDispatch();
  const service = useLazyEntry(howToArticles).value;
  const contents = useAppSelector((state) => service?.getMultiAccountHowToContent(state)) ?? [];

  useWhen(service, ({ retrieveAllHowTo }) => void dispatch(retrieveAllHowTo()));

  return {
    articles: contents.map(({ id, title, description }): HowTo => ({ id, title, text: description })),
    openArticle(id: string) {
      // Without the service only the navigation happens. The text id '12' becomes the number 12
      // for both calls.
      if (service) dispatch(service.retrieveSingleHowTo(Number(id)));
      NavigationService.navigate(Screen.ArticleDetail, { idArticle: Number(id) });
    },
  };
}
