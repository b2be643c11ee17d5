import { StyleSheet, View } from 'react-native';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';
import { CampaignBannerContainer } from '@/screens/content/campaigns/components/CampaignBannerContainer';
import { useWineCampaigns } from './useWineCampaigns';

/** A coupon for wine, where it's claimed and its code found. */
export function WineOffer() {
  const { id } = useKuvRoute<'WineOffer'>().params;
  const { managers, contents, isKnown } = useWineCampaigns();
  const isOffline = useTrouble() === 'offline';
  const place = managers.findIndex((manager) => manager.id === id);
  const [manager, content] = [managers[place], contents?.[place]];
  const awaited = isOffline ? 'offline' : 'loading';
  const withoutContent = isKnown ? 'empty' : awaited;
  return (
    <PageFrame
      title={translate('WC.BLOG.OFFER')}
      status={content ? undefined : withoutContent}
      emptyState={{ illustrationName: 'SEARCH', title: translate('WC.BLOG.OFFER_ENDED') }}
    >
      {manager && content && (
        <View style={styles.wide}>
          <CampaignBannerContainer manager={manager} content={content} />
        </View>
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({ wide: { marginHorizontal: -16 } });
