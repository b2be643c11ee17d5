/*
 * Logs the opening of an article, then shows its detail page.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { goToArticleDetailLogEvent } from '@/screens/content/articles/goToArticleDetailLogEvent';
import type { Article } from '@/screens/content/articles/model/Article';

export function openArticle(article: Article) {
  goToArticleDetailLogEvent(article);
  // `Number` turns an ID such as '12' into 12 for the route's parameter.
  NavigationService.navigate(Screen.ArticleDetail, { idArticle: Number(article.id) });
}
