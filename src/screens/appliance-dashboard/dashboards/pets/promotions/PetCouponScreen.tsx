import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { CampaignBannerContainer } from '@/screens/content/campaigns/components/CampaignBannerContainer';
import { usePetCampaigns } from '@/screens/content/campaigns/components/usePetCampaigns';

/** A coupon's details, and its code after it was claimed. */
export function PetCouponScreen() {
  const { managerId } = useKuvRoute<'PetCoupon'>().params;
  const { managers, contents } = usePetCampaigns();
  const manager = managers?.find(({ id }) => id === managerId);
  const content = contents?.find((each) => each && each.id === manager?.campaignReference);
  // If the page was opened from the coupon's banner, both are in the store.
  if (!manager || !content) return <LeadHome />;
  return (
    <PageFrame title={translate('PET.COUPON_TITLE')}>
      {/* The banner has the full width of the screen. */}
      <Box style={{ marginHorizontal: -16 }}>
        <CampaignBannerContainer manager={manager} content={content} />
      </Box>
    </PageFrame>
  );
}
