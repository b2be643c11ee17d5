/*
 * Lines up compact article cards in a row that scrolls sideways and opens an article when its card
 * is pressed. Each card gets the same module-level function, so the memoized cards needn't render
 * again with the row.
 */
import { StyleSheet, View } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { HorizontalGradient } from '@/_shared/kuv-ui/components/visuals/HorizontalGradient';
import type { Article } from '@/screens/content/articles/model/Article';
import { openArticle } from '@/screens/content/articles/openArticle';
import { ArticleCard } from './ArticleCard';

/** A horizontal list of all articles. */
export const InformationalRow = ({ articles }: { articles: readonly Article[] }) => (
  <View style={styles.wide}>
    <HorizontalGradient>
      <DSScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {articles.map((article) => (
          <ArticleCard key={article.id} isCompact content={article} onReadMorePress={openArticle} />
        ))}
      </DSScrollView>
    </HorizontalGradient>
  </View>
);

/**
 * The negative margin stretches the row to the screen's edges, while the equal padding keeps the
 * first card aligned with the page.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
