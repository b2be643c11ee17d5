/*
 * Maps a campaign to the properties of the ticket banner. What a press does depends on whether the
 * campaign is the default one, while pictures, button text and colours depend on that and on
 * `isActive` together.
 */
import { BannerTicketVariantEnum } from '../../campaigns/model/BannerTicketVariantEnum';
import { openLinkToAppOrWebsite } from '../../campaigns/openLinkToAppOrWebsite';

/**
 * The template types expand to names such as `wineListBannerTitle` and `wineListBannerBtnTxt`, so
 * a misspelt field fails to compile.
 */
type TicketField =
  | `wineListBanner${'BackgroundImg' | 'BackgroundImgActive' | 'ActiveImg' | 'ProductImgActive'}`
  | `wineListBanner${'Title' | 'TitleSmall' | 'Subtitle' | 'BtnTxt'}`
  | 'foregroundColor1'
  | 'foregroundColor2'
  | 'shopAppUrl'
  | 'shopWebsiteUrl';

/** The default campaign has the order 0. */
type TicketCampaign = { order?: number } & Partial<Record<TicketField, string>>;

/** The ticket above the wine list. An active campaign shows its code; the default one leads to the shop. */
export function getTicketData(
  campaign: TicketCampaign | undefined,
  isActive: boolean,
  _unused: unknown,
  onPress: () => void,
) {
  // Without a campaign there is no ticket.
  if (!campaign) return undefined;
  const { foregroundColor1, foregroundColor2, shopAppUrl, shopWebsiteUrl } = campaign;
  // A missing `order` isn't 0, so such a campaign isn't taken for the default.
  const isDefault = campaign.order === 0;
  const ticket = {
    variantStyle: BannerTicketVariantEnum.WITH_BUTTON,
    title: campaign.wineListBannerTitle,
    titleSmall: campaign.wineListBannerTitleSmall,
    subtitle: campaign.wineListBannerSubtitle,
    buttonOnPress: isDefault ? () => void openLinkToAppOrWebsite(shopAppUrl, shopWebsiteUrl) : onPress,
  };
  // The default campaign takes the second branch even when it is active. The branches swap the two
  // colours: the active ticket's button has `foregroundColor2` on `foregroundColor1`, the other
  // the reverse. The first button text is a key, the second comes from the campaign itself.
  return isActive && !isDefault
    ? {
        ...ticket,
        backgroundImage: campaign.wineListBannerBackgroundImgActive,
        image: campaign.wineListBannerProductImgActive,
        buttonText: 'WC.CAMPAIGNS_AND_BANNERS.SHOW_MY_CODE_BUTTON_TEXT',
        buttonTextColor: foregroundColor2,
        buttonBackgroundColor: foregroundColor1,
      }
    : {
        ...ticket,
        backgroundImage: campaign.wineListBannerBackgroundImg,
        image: campaign.wineListBannerActiveImg,
        buttonText: campaign.wineListBannerBtnTxt,
        buttonTextColor: foregroundColor1,
        buttonBackgroundColor: foregroundColor2,
      };
}
