/*
 * Interleaves any kind of row with banners and leaves the drawing of rows to the caller. It also
 * holds the mapping from banner data to card props, which ContentEntry shares.
 */
import { Fragment, type ReactNode } from 'react';
import { CardImageButtonWithBackground } from '@/_shared/kuv-ui/components/tiles/CardImageButtonWithBackground';
import { bannersAfter } from '../model/bannersAfter';
import { WineCellarContentStyles } from './WineCellarContentStyles';

interface HistoryBanner {
  cardDiscountImg?: string;
  cardProductImg?: string;
  cardBackgroundImg?: string;
  cardPromoTxt?: string;
  cardBtnTxt?: string;
  btnTextColor?: string;
  btnBackgroundColor?: string;
}

/**
 * Missing product and background pictures become null, while the other missing values stay
 * undefined.
 */
export const lookOfBanner = (banner: HistoryBanner) => ({
  textImage: banner.cardDiscountImg,
  productImage: banner.cardProductImg ?? null,
  backgroundImage: banner.cardBackgroundImg ?? null,
  text: banner.cardPromoTxt,
  textButton: banner.cardBtnTxt,
  textColorButton: banner.btnTextColor,
  backgroundColorButton: banner.btnBackgroundColor,
});

/** The rows of a cellar's history, with banners between them. */
export const renderWCOnlyHistory = <Item, Banner extends HistoryBanner>(
  items: readonly Item[],
  banners: readonly Banner[],
  renderItem: (item: Item, place: number) => ReactNode,
  onBannerPress: (banner: Banner) => void,
  screenWidth: number,
) => {
  // Has to line up with the items by index: the banner at place 2 is drawn below the third item. A
  // place without a banner gets just its row, and without items there are no banners either.
  const following = bannersAfter(items.length, banners);
  return items.map((item, place) => {
    const banner = following[place];
    // The place is the key, so a banner may repeat without a clash. Its width is 0.8 of the
    // screen, such as 312 of 390.
    return (
      // oxlint-disable-next-line react/no-array-index-key -- a row is its place
      <Fragment key={place}>
        {renderItem(item, place)}
        {banner && (
          <CardImageButtonWithBackground
            {...lookOfBanner(banner)}
            style={[WineCellarContentStyles.bannerContainer, { width: 0.8 * screenWidth }]}
            onPressButton={() => onBannerPress(banner)}
          />
        )}
      </Fragment>
    );
  });
};
