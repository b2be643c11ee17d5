/*
 * Stacks one entry of the list: a history group for each day, then the article, then a banner if
 * there is one. The wishlist check and the open handler aren't used here but pass through to the
 * groups as the remaining props. Without days, the entry is just the article and its banner.
 */
import { StyleSheet, View } from 'react-native';
import { CardImageButtonWithBackground } from '@/_shared/kuv-ui/components/tiles/CardImageButtonWithBackground';
import type { Article } from '@/screens/content/articles/model/Article';
import { openArticle } from '@/screens/content/articles/openArticle';
import type { WineActivity } from '@/services/model/records/wineRecords';
import type { ExploreBanner } from '../useBanners';
import { ArticleCard } from './ArticleCard';
import { HistoryGroup, type HistoryGroupProps } from './HistoryGroup';
import { lookOfBanner } from './renderWCOnlyHistory';

/**
 * Activities are omitted from the inherited props because each group gets its own from the days.
 */
interface ContentEntryProps extends Omit<HistoryGroupProps, 'activities'> {
  /** The cellar's history since the article, grouped by day. */
  days: readonly (readonly WineActivity[])[];
  article: Article;
  /**
   * The subtitle is passed separately from lookOfBanner, which doesn't return one.
   */
  banner: ExploreBanner | undefined;
}

/** An article with the cellar's history of that time. */
export const ContentEntry = ({ days, article, banner, ...history }: ContentEntryProps) => (
  <View style={styles.entry}>
    {days.map((activities) => (
      <HistoryGroup key={activities[0]?.id} activities={activities} {...history} />
    ))}
    <ArticleCard content={article} onReadMorePress={openArticle} />
    {banner && (
      <CardImageButtonWithBackground
        {...lookOfBanner(banner)}
        subtitle={banner.cardPromoSubtitle}
        onPressButton={banner.buttonOnPress}
        style={styles.banner}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ entry: { gap: 16 }, banner: { maxHeight: 224, marginBottom: 0 } });
