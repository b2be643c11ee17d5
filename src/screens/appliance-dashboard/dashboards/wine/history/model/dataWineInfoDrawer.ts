import type { GlyphName } from '@/media/icons/model/glyphs';

interface Explanation {
  /** A text key. The key with the suffix "_DESCRIPTION" is the explanation. */
  title: string;
  icon: GlyphName;
}

/** The explanations of the history's icons. */
export const dataWineInfoDrawer: readonly Explanation[] = [
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_ADDED', icon: 'winecellar-new-bottle' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_DRINK_WINE', icon: 'winecellar-glasses-toast' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_REMOVED', icon: 'winecellar-remove-bottle' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_PURCHASED', icon: 'cart' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_FAVORITED', icon: 'heart-filled' },
];
