import { StyleSheet, View } from 'react-native';
import { CardImageButtonWithBackground } from '@/_shared/kuv-ui/components/tiles/CardImageButtonWithBackground';
import type { Article } from '@/screens/content/articles/model/Article';
import type { WineActivity } from '@/services/model/records/wineRecords';
import type { ExploreBanner } from '../useBanners';
import { ArticleCard } from './ArticleCard';
import { HistoryGroup, type HistoryGroupProps } from './HistoryGroup';

interface ContentEntryProps extends Omit<HistoryGroupProps, 'activities'> {
  /** The cellar's history since the article, grouped by day. */
  days: readonly (readonly WineActivity[])[];
  article: Article;
  banner: ExploreBanner | undefined;
  onRead: (article: Article) => void;
}

/** An article with the cellar's history of that time. */
export const ContentEntry = ({ days, article, banner, onRead, ...history }: ContentEntryProps) => (
  <View style={styles.entry}>
    {days.map((activities) => (
      <HistoryGroup key={activities[0]?.id} activities={activities} {...history} />
    ))}
    <ArticleCard content={article} onReadMorePress={onRead} />
    {banner && (
      <CardImageButtonWithBackground
        textImage={banner.cardDiscountImg}
        productImage={banner.cardProductImg ?? null}
        backgroundImage={banner.cardBackgroundImg ?? null}
        text={banner.cardPromoTxt}
        subtitle={banner.cardPromoSubtitle}
        textButton={banner.cardBtnTxt}
        textColorButton={banner.btnTextColor}
        backgroundColorButton={banner.btnBackgroundColor}
        onPressButton={banner.buttonOnPress}
        style={styles.banner}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ entry: { gap: 16 }, banner: { maxHeight: 224, marginBottom: 0 } });
