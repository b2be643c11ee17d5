/*
 * Shows a titled group of articles, stacked when there are one or two and as a carousel from three
 * on. The length of the data decides this, and undefined entries count too, so a caller that
 * passes as many placeholders as articles keeps the same layout while they load. Both layouts draw
 * their entries through renderCard, and a press reports only the article's id.
 */
import { Fragment } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import type { Article } from '../model/Article';
import { InformationalMediaType } from '../model/contentEnums';
import { getTagArticle } from '../model/getTagArticle';
import { ARTICLE_FLAT_CARD_HEIGHT, ArticleCardSkeleton, ArticleFlatCard } from './ArticleFlatCard';
import { useColumnWidth } from './useColumnWidth';

interface BlogArticlesCarouselProps {
  sectionTitle: string;
  /** Undefined ones are still loading. */
  data: readonly (Article | undefined)[];
  /**
   * Matters to the carousel only, as the stack takes no notice of it.
   */
  scrollEnabled?: boolean;
  onItemPress: (id: string) => void;
}

/** The carousel is endless from three articles on. Fewer would leave a gap beside the first one. */
const FEWEST_IN_CAROUSEL = 3;

/**
 * Scales of 1 leave the cards at their own size. The object is built once, outside the component,
 * so it stays the same from render to render.
 */
const parallax = { parallaxScrollingScale: 1, parallaxScrollingOffset: 95, parallaxAdjacentItemScale: 1 };

/** Articles under a title: side by side, to both edges of the page. One or two stand below each other. */
export function BlogArticlesCarousel({
  sectionTitle,
  data,
  scrollEnabled = true,
  onItemPress,
}: BlogArticlesCarouselProps) {
  const width = useColumnWidth();
  // The carousel has to be told its height. This is the same calculation as in ArticleFlatCard, so
  // both follow the text size together.
  const height = useTextSize(ARTICLE_FLAT_CARD_HEIGHT);
  const renderCard = (article: Article | undefined) =>
    article ? (
      <ArticleFlatCard
        image={article.timelineImages[0]}
        category={getTagArticle(article.tag, article.metaTag)[0]?.name}
        title={article.title}
        isVideo={article.mediaType === InformationalMediaType.video}
        isFavorite={article.isFavorite}
        onPress={() => onItemPress(article.id)}
      />
    ) : (
      <ArticleCardSkeleton />
    );
  // In the stack an entry is keyed by its place until its article is there, and then by the
  // article's id, so the skeleton is replaced rather than updated. In the carousel a card takes
  // 0.77 of the column: about 277 of 360.
  return (
    <PageSection title={sectionTitle}>
      {data.length < FEWEST_IN_CAROUSEL ? (
        <Box gap={8}>
          {data.map((article, place) => (
            <Fragment key={article?.id ?? place}>{renderCard(article)}</Fragment>
          ))}
        </Box>
      ) : (
        <CarouselViewReanimated
          data={data}
          mode="parallax"
          modeConfig={parallax}
          width={width}
          itemWidth={0.77 * width}
          height={height}
          enabled={scrollEnabled}
          accessibilityLabel={sectionTitle}
          style={{ alignSelf: 'center' }}
          renderItem={({ item }) => <Box paddingHorizontal={4}>{renderCard(item)}</Box>}
        />
      )}
    </PageSection>
  );
}
