import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { CampaignBannerContainer } from '@/screens/content/campaigns/components/CampaignBannerContainer';
import { usePetCampaigns } from '@/screens/content/campaigns/components/usePetCampaigns';

/** What a coupon gives, and its code once it's claimed. */
export function PetCouponScreen() {
  const { managerId } = useKuvRoute<'PetCoupon'>().params;
  const { managers, contents } = usePetCampaigns();
  const manager = managers?.find(({ id }) => id === managerId);
  const content = contents?.find((each) => each && each.id === manager?.campaignReference);
  // Whoever comes from its banner has both.
  if (!manager || !content) return <LeadHome />;
  return (
    <PageFrame title={translate('PET.COUPON_TITLE')}>
      {/* Its banner runs from edge to edge. */}
      <Box style={{ marginHorizontal: -16 }}>
        <CampaignBannerContainer manager={manager} content={content} />
      </Box>
    </PageFrame>
  );
}
