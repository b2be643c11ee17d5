import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import type { Article } from '../model/Article';
import { getTagArticle } from '../model/getTagArticle';
import { ARTICLE_FLAT_CARD_HEIGHT, ArticleCardSkeleton, ArticleFlatCard } from './ArticleFlatCard';
import { useColumnWidth } from './useColumnWidth';

interface BlogArticlesCarouselProps {
  sectionTitle: string;
  /** Undefined ones are still loading. */
  data: readonly (Article | undefined)[];
  scrollEnabled?: boolean;
  onItemPress: (id: string) => void;
}

const parallax = { parallaxScrollingScale: 1, parallaxScrollingOffset: 95, parallaxAdjacentItemScale: 1 };

/** Articles side by side under a title. They run to both edges of the page. */
export function BlogArticlesCarousel({
  sectionTitle,
  data,
  scrollEnabled = true,
  onItemPress,
}: BlogArticlesCarouselProps) {
  const width = useColumnWidth();
  return (
    <PageSection title={sectionTitle}>
      <CarouselViewReanimated
        data={data}
        mode="parallax"
        modeConfig={parallax}
        width={width}
        itemWidth={0.77 * width}
        height={ARTICLE_FLAT_CARD_HEIGHT}
        enabled={scrollEnabled}
        accessibilityLabel={sectionTitle}
        style={{ alignSelf: 'center' }}
        renderItem={({ item }) => (
          <Box paddingHorizontal={4}>
            {item ? (
              <ArticleFlatCard
                image={item.timelineImages[0]}
                category={getTagArticle(item.tag, item.metaTag)[0]?.name}
                title={item.title}
                isFavorite={item.isFavorite}
                onPress={() => onItemPress(item.id)}
              />
            ) : (
              <ArticleCardSkeleton />
            )}
          </Box>
        )}
      />
    </PageSection>
  );
}
