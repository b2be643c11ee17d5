/*
 * Brings tickets and banners into the one `Offer` shape that cards show. The sources name their
 * title, picture and button differently, and here those names are made alike. The order of the
 * input is kept, and the press handlers are passed on unchanged.
 */
import type { PictureKind } from '@/media/pictures/model/contentPicture';
import type { getFeaturedBannerData, getPetBannerData } from './featuredBannerData';
import { BannerTicketVariantEnum } from './model/BannerTicketVariantEnum';
import type { Offer } from './model/Offer';
import type { getInventoryBannerData, getWinelistBannerData } from './ticketData';

/**
 * Derived from the functions that build the data, so a field renamed there becomes a type error
 * here.
 */
type Ticket = ReturnType<typeof getWinelistBannerData | typeof getInventoryBannerData>[number];
type Banner = ReturnType<typeof getFeaturedBannerData | typeof getPetBannerData>[number];

/**
 * `textColor` and `imageKind` aren't set for tickets, so they stay undefined in the offer.
 */
export const offersOfTickets = (tickets: readonly Ticket[]): Offer[] =>
  tickets.map((ticket) => ({
    id: ticket.campaignManagerId,
    title: ticket.title,
    hasBigTitle: ticket.variantStyle === BannerTicketVariantEnum.BIG_TEXT,
    buttonText: ticket.buttonText,
    image: ticket.image,
    backgroundImage: ticket.backgroundImage,
    buttonTextColor: ticket.buttonTextColor,
    buttonBackgroundColor: ticket.buttonBackgroundColor,
    onPress: ticket.buttonOnPress,
  }));

/**
 * Undefined banners are dropped, so the result may be shorter than the input and its indexes
 * needn't match. The one `imageKind` applies to all banners of the call.
 */
export const offersOfBanners = (banners: readonly Banner[], imageKind?: PictureKind): Offer[] =>
  banners
    .filter((banner) => banner !== undefined)
    .map((banner) => ({
      id: banner.campaignManagerId,
      title: banner.featuredBannerText,
      buttonText: banner.featuredButtonText,
      image: banner.featuredBannerProductImage,
      imageKind,
      backgroundImage: banner.featuredBannerBackgroundImage,
      textColor: banner.textColor,
      buttonTextColor: banner.btnTextColor,
      buttonBackgroundColor: banner.btnBackgroundColor,
      onPress: banner.buttonOnPress,
    }));
