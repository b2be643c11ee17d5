import type { GlyphName } from '@/media/icons/model/glyphs';

interface Explanation {
  /** A key; the same with "_DESCRIPTION" tells more. */
  title: string;
  icon: GlyphName;
}

/** What the signs of the history mean. */
export const dataWineInfoDrawer: readonly Explanation[] = [
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_ADDED', icon: 'winecellar-new-bottle' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_DRINK_WINE', icon: 'winecellar-glasses-toast' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_REMOVED', icon: 'winecellar-remove-bottle' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_PURCHASED', icon: 'cart' },
  { title: 'WC.WINE_HISTORY.DRAWER_INFO_WINE_FAVORITED', icon: 'heart-filled' },
];
