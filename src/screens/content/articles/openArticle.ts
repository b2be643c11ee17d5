/*
 * Logs that an article is opened, then navigates to its detail screen; without an article it does
 * neither.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { goToArticleDetailLogEvent } from './goToArticleDetailLogEvent';
import type { Article } from './model/Article';

export function openArticle(article: Article | undefined) {
  if (!article) return;
  goToArticleDetailLogEvent(article);
  // The route's `idArticle` is a number, so the article's id is converted.
  NavigationService.navigate(Screen.ArticleDetail, { idArticle: Number(article.id) });
}
