/*
 * Holds the styles of the wine cellar's content and composes those of its list. `getScrollStyle`
 * starts from `cardsList`, adds spacing by condition and filters out the `false` entries, so that
 * only styles remain. While a history-only list loads, for example, a real cellar gets
 * `cardsList`, `historyScroll` and a top margin of 24, any other cellar a margin of 8.
 */
import { StyleSheet } from 'react-native';

export const WineCellarContentStyles = StyleSheet.create({
  menuFont: { fontSize: 24 },
  cardsList: { flexGrow: 1, gap: 12, paddingBottom: 48 },
  historyScroll: { paddingTop: 8 },
  listMargin: { marginTop: 16 },
  historySkeletonListMargin: { marginTop: 24 },
  historySkeletonListMarginVWC: { marginTop: 8 },
  bannerContainer: { alignSelf: 'center', marginVertical: 12 },
});

const styles = WineCellarContentStyles;

/** The styles of the content list, from what stands in it and above it. */
export const getScrollStyle = (
  hasHistory: boolean,
  hasArticles: boolean,
  isLoading: boolean,
  isOnlyHistory: boolean,
  isRealCellar: boolean,
  isOnlyFavorites: boolean,
  hasTopics: boolean,
) =>
  [
    styles.cardsList,
    (hasHistory || isOnlyHistory) && styles.historyScroll,
    hasArticles && !isOnlyHistory && !isOnlyFavorites && !hasTopics && styles.listMargin,
    isLoading &&
      isOnlyHistory &&
      (isRealCellar ? styles.historySkeletonListMargin : styles.historySkeletonListMarginVWC),
  ].filter((style) => style !== false);
