import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { openPartnerSite } from '@/screens/content/articles/openPartnerSite';
import { wineShopSlice } from '../state/wineShopSlice';
import { FeaturedOffers } from '../components/WineOffers';
import { ShopPage, type Shop } from './ShopPage';

const { actions, selectors } = wineShopSlice;

/** Partner shops that sell wine. */
export function WineShop() {
  const dispatch = useAppDispatch();
  const partners = useAppSelector(selectors.getWinePartners);
  const hasFailed = useAppSelector(selectors.getWinePartnersFailed);
  const reload = () => void dispatch(actions.retrieveWinePartners());
  useEffect(() => void dispatch(actions.retrieveWinePartners()), [dispatch]);

  const shops = (partners ?? []).map((partner): Shop & { link: string } => {
    const text = (name: string) => (typeof partner[name] === 'string' ? partner[name] : undefined);
    return {
      id: partner.id,
      category: text('category'),
      title: text('title') ?? partner.titleId,
      description: text('description'),
      image: text('image'),
      link: text('link') ?? '',
    };
  });
  const awaited = hasFailed ? 'failed' : 'loading';
  return (
    <ShopPage
      title={translate('WC.DASHBOARD_MENU.E_STORE')}
      subtitle={translate('WC.SHOP.DESCRIPTION')}
      shops={shops}
      onPress={({ id }) => openPartnerSite({ partnerSite: shops.find((shop) => shop.id === id)?.link }, id)}
      status={partners ? (shops.length > 0 ? undefined : 'empty') : awaited}
      onRetry={reload}
      emptyState={{ illustrationName: 'SEARCH', title: translate('WC.SHOP.EMPTY') }}
    >
      <FeaturedOffers />
    </ShopPage>
  );
}
