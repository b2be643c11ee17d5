/*
 * Reports to analytics that an article is read, under its first tag. It sends titleId, which is
 * the same in every language, instead of the translated title.
 */
import { mixpanelContentInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { Article } from './model/Article';

export const goToArticleDetailLogEvent = ({
  titleId,
  tag,
  metaTag,
  id,
}: Pick<Article, 'titleId' | 'tag' | 'metaTag' | 'id'>) =>
  mixpanelContentInteraction({
    ctaType: MixpanelCtaTypes.READ_ARTICLE,
    articleCategory: tag[0]?.name ?? tag.map(({ name }) => name).join(','),
    articleTitle: titleId,
    articleMetatag: metaTag.join(','),
    articleID: id,
  });
