/*
 * Draws one coupon and leads the user from the claim to the shop. A press on the button reaches
 * `confirm`, which sends the claim through the given callback; the outcome comes back through the
 * store by way of `useClaim`. Once the coupon is claimed, the same button opens the shop, and the
 * texts, colours and steps change with it.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dayText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { CodeToCopy } from '../../promotions/components/CodeToCopy';
import { colorsOf } from '../bannerBasics';
import { getBannerTexts, getLoaderColors } from '../model/bannerDetail';
import type { CampaignActivation, CampaignContent, CampaignManager } from '../model/Campaign';
import { lastDayOf } from '../model/currentCampaigns';
import { openLinkToAppOrWebsite } from '../openLinkToAppOrWebsite';
import { BannerLoader } from './BannerLoader';
import { NumberedPoint } from './NumberedPoint';
import { useClaim } from './useClaim';

export interface CampaignBannerProps {
  manager: CampaignManager;
  content: CampaignContent;
  /**
   * Passed in, so that the banner can be shown with another way of claiming. Its outcome isn't
   * returned, but is read from the store.
   */
  sendActivateCampaign: (activation: CampaignActivation) => void;
}

/** A coupon: what it gives, how it's claimed, and then its code with the steps that are left. It wants the whole width of the screen. */
export function CampaignBanner({ manager, content, sendActivateCampaign }: CampaignBannerProps) {
  const { detail, slug } = content;
  const { claimed, isLoading, hasFailed, noteTry } = useClaim(manager.id);
  const isOffline = useIsOffline();
  const today = useToday();
  const lastDay = lastDayOf(manager);
  // A stored claim counts at once, even before the managers are reloaded with their new
  // `isActive`. With the manager's flag alone, the banner would offer a second claim in between.
  const isActive = manager.isActive || !!claimed;
  const { title, subtitle } = getBannerTexts(detail, manager.isActive, !!claimed);
  // The copy carries the joined flag, so the colours change together with the button and the
  // steps.
  const { btnBackgroundColor, btnTextColor } = colorsOf({ ...manager, isActive }, content);

  function confirm() {
    // Returns early, so an active coupon is never sent for claiming again.
    if (isActive) return void openLinkToAppOrWebsite(manager.shopAppUrl, manager.shopWebsiteUrl);
    // Must go with the claim: `useClaim` shows loading and failure just for the coupon noted here,
    // so without it the user would see neither.
    noteTry();
    sendActivateCampaign({ slug, idCampaignManager: manager.id });
  }
  // The highlighted point is the next thing to do: number 1 before the claim, number 2 after it.
  // The texts serve as keys, so they must differ within a coupon.
  const points = detail.points.map((text, index) => (
    <NumberedPoint key={text} number={index + 1} text={text} isActive={index === (isActive ? 1 : 0)} />
  ));
  // The numbers are given before the first point is cut off, so of three points a claimed coupon
  // shows 2 and 3, not 1 and 2.
  const steps = (
    <Box gap={16} paddingHorizontal={16}>
      <Typography variant="body_md_bold">{detail.subDescription}</Typography>
      {/* The first step is the claim. */}
      {isActive ? points.slice(1) : points}
    </Box>
  );
  // The steps stand above the coloured block before the claim and below the button after it, when
  // the code matters more. A failure is told only as long as no claim is stored, and its words
  // depend on whether the device is offline.
  return (
    <Box gap={24}>
      <Box gap={16} paddingHorizontal={16}>
        <Picture source={contentPicture('offer', detail.petImg || detail.headImg)} height={168} borderRadius={16} />
        <SectionTitle variant="title_md">{detail.headText}</SectionTitle>
        <Typography variant="body_md_regular">{detail.description}</Typography>
      </Box>
      {!isActive && steps}
      {isLoading ? (
        <BannerLoader colors={getLoaderColors(detail.loaderColor1, detail.loaderColor2)} />
      ) : (
        <Box gap={8} padding={24} style={{ backgroundColor: btnBackgroundColor }}>
          <Typography variant="title_sm" textAlign="center" color={btnTextColor}>
            {title}
          </Typography>
          {!!subtitle && (
            <Typography variant="body_md_regular" textAlign="center" color={btnTextColor}>
              {subtitle}
            </Typography>
          )}
          {!!claimed?.code && <CodeToCopy code={claimed.code} />}
          {!!lastDay && (
            <Typography variant="body_sm_regular" textAlign="center" color={btnTextColor}>
              {translate('CAMPAIGNS.LAST_DAY', { date: dayText(lastDay, today) })}
            </Typography>
          )}
        </Box>
      )}
      <Box gap={16} paddingHorizontal={16}>
        {hasFailed && !claimed && (
          <InfoBox.Standalone
            type="warning"
            title={translate('CAMPAIGNS.FAILED_TITLE')}
            description={translate(isOffline ? 'BLOCKS.DRAFT.OFFLINE_DESCRIPTION' : 'CAMPAIGNS.FAILED')}
          />
        )}
        <ActionButton
          isFullWidth
          isLoading={isLoading}
          label={translate(isActive ? 'CAMPAIGNS.TO_SHOP' : 'CAMPAIGNS.CLAIM')}
          onPress={confirm}
        />
      </Box>
      {isActive && steps}
    </Box>
  );
}
