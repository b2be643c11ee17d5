/*
 * Lays out a whole article: its main media, the row with tag and date, the title with the body,
 * and a button to a partner's site if there is one. MainMedia chooses by mediaType between one
 * picture, a picture that plays a video, and a carousel. The body is built first and handed to
 * renderTitleAndContent as a finished node. No state is kept here, as each DescriptionImage holds
 * its own playback.
 */
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import { dayText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { Article } from '../model/Article';
import { InformationalMediaType } from '../model/contentEnums';
import { getTagArticle } from '../model/getTagArticle';
import { openPartnerSite } from '../openPartnerSite';
import { renderTagAndDate, renderTitleAndContent } from './articleParts';
import { DESCRIPTION_IMAGE_HEIGHT, DescriptionImage } from './DescriptionImage';
import { renderMarkdownDescription } from './renderMarkdownDescription';
import { useColumnWidth } from './useColumnWidth';

function MainMedia({ article, width }: { article: Article; width: number }) {
  const { mediaType, timelineImages, videoLink, article_main_images_informations: credits } = article;
  // A credit belongs to a picture by its index field, not by its position in the list, so credits
  // may be missing or out of order. With credits for 0 and 2, the picture at place 1 gets none and
  // therefore no dark band.
  const pictureAt = (place: number) => {
    const credit = credits.find(({ index }) => index === place);
    return (
      <DescriptionImage
        imgUrl={timelineImages[place]}
        descriptionImageCredits={credit}
        descriptionImageVideoLink={mediaType === InformationalMediaType.video ? videoLink : undefined}
        withBottomShadow={!!credit}
      />
    );
  };
  // Every type but the carousel shows the first picture only. The video link is passed on for the
  // video type alone, so pictures in a carousel can't be pressed to play.
  if (mediaType !== InformationalMediaType.carousel) return pictureAt(0);
  return (
    <CarouselViewReanimated
      data={timelineImages}
      width={width}
      height={DESCRIPTION_IMAGE_HEIGHT}
      paginated
      renderItem={({ index }) => pictureAt(index)}
    />
  );
}

/** An article from its picture to its last line. */
export function ArticleText({ article }: { article: Article }) {
  const { id, title, description, date, tag, metaTag, partnerLink, partnerText } = article;
  const today = useToday();
  // The main media gets this less the margin on both sides: 360 with margins of 16 leaves 328. The
  // Markdown renderer is given the full value.
  const width = useColumnWidth();
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  // A fragment adds no view of its own, so the lead and the body fall directly into the view of
  // renderTitleAndContent, whose gap separates them.
  const markdownDescription = (
    <>
      {!!description && <Typography variant="body_md_bold">{description}</Typography>}
      {renderMarkdownDescription(
        article.articleContent,
        width,
        article.article_content_images_informations,
        article.article_media_video_link,
        article.article_media_carousel,
        article.article_media_height,
      )}
    </>
  );
  return (
    <>
      <MainMedia article={article} width={width - 2 * margin} />
      {renderTagAndDate(getTagArticle(tag, metaTag)[0]?.name, dayText(date, today))}
      {renderTitleAndContent({ title, markdownDescription })}
      {!!partnerLink && (
        <ActionButton
          variant="secondary"
          isFullWidth
          label={partnerText || translate('BLOG.OPEN_PARTNER')}
          onPress={() => openPartnerSite({ partnerSite: partnerLink }, id)}
        />
      )}
    </>
  );
}
