/*
 * Shows one campaign, chosen by the id in the route, inside a page frame. The managers and
 * contents of the wine campaigns are parallel arrays, so the position found in one is used to read
 * the other. Until both are there, the frame shows a status instead of the banner.
 */
import { View } from 'react-native';
import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CampaignBannerContainer } from '@/screens/content/campaigns/components/CampaignBannerContainer';
import { useWineCampaigns } from './useWineCampaigns';

/** The page for claiming a wine coupon, which also shows its code. */
export function WineOffer() {
  const { id } = useKuvRoute<'WineOffer'>().params;
  const { managers, contents, isKnown, ask } = useWineCampaigns();
  // With no status to report, the page counts as empty, so an id that matches no campaign shows
  // the text for an ended offer.
  const { status = 'empty', onRetry } = useAwaited(isKnown, ask);
  // An unknown id gives -1. Reading either array at -1 gives undefined, so no separate check is
  // needed.
  const place = managers.findIndex((manager) => manager.id === id);
  const [manager, content] = [managers[place], contents?.[place]];
  return (
    <PageFrame
      title={translate('WC.BLOG.OFFER')}
      status={content ? undefined : status}
      onRetry={onRetry}
      emptyState={{ illustrationName: 'SEARCH', title: translate('WC.BLOG.OFFER_ENDED') }}
    >
      {manager && content && (
        <View style={{ marginHorizontal: -16 }}>
          <CampaignBannerContainer manager={manager} content={content} />
        </View>
      )}
    </PageFrame>
  );
}
