/*
 * Opens a news item and reports the interaction to analytics first. An article with an id goes to
 * the detail screen inside the app, and another item with a link leaves through openAddress. An
 * item with neither does nothing, without an event.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { Screen } from '@/app/core/Screen';
import { mixpanelContentInteraction } from '@/appliances/analytics/events';
import {
  MixpanelArticleCategories,
  MixpanelArticleIds,
  MixpanelArticleMetaTags,
  MixpanelCtaTypes,
} from '@/app/frame/analytics/model/vocabulary';
import type { NewsItem } from './model/news';
import { newsText } from './newsText';

const { READ_ARTICLE } = MixpanelCtaTypes;

/** Opens an article in the app, and anything else by its link. */
export function openNewsItem(item: NewsItem) {
  const { id, title, category, tag = [], link, fromLiferay, liferayCategory, isPromo = false } = item;
  if (fromLiferay && id) {
    // The id can arrive as a text, so '42' becomes 42 for both the event and the route.
    const idArticle = Number(id);
    mixpanelContentInteraction({
      ctaType: READ_ARTICLE,
      articleTitle: title,
      articleCategory: category,
      articleMetatag: tag.map(({ name }) => name),
      articleID: idArticle,
    });
    NavigationService.navigate(Screen.ArticleDetail, { idArticle, isPromo, fromLiferay, liferayCategory, category });
  } else if (link) {
    // Such an item has no article data to report, so fixed values stand in for category, tag and
    // id. Its title may be a text key and is translated first, or the event would carry the key.
    mixpanelContentInteraction({
      ctaType: READ_ARTICLE,
      articleTitle: newsText(title),
      articleCategory: MixpanelArticleCategories.OTHER_CATEGORY,
      articleMetatag: MixpanelArticleMetaTags.OTHER_METATAG,
      articleID: MixpanelArticleIds.OTHER_ID,
    });
    void openAddress(link);
  }
}
