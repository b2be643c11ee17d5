/*
 * Shows the wine partners from the store and requests them when the page opens. The answer comes
 * back through the slice, whose list and failure flag decide between rows, an empty note, loading
 * and failure.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { wineShopSlice } from '../state/wineShopSlice';
import { FeaturedOffers } from '../components/WineOffers';
import { ShopPage, shopWith } from './ShopPage';

const { actions, selectors } = wineShopSlice;

/** Partner shops that sell wine. */
export function WineShop() {
  const dispatch = useAppDispatch();
  // Stays undefined until the partners are loaded, which keeps "not yet known" apart from an empty
  // list.
  const shops = useAppSelector(selectors.getWinePartners)?.map(shopWith('link'));
  const hasFailed = useAppSelector(selectors.getWinePartnersFailed);
  const reload = () => void dispatch(actions.retrieveWinePartners());
  useEffect(() => void dispatch(actions.retrieveWinePartners()), [dispatch]);

  // Used only without a list. If a later request fails, the shops loaded before stay on the page.
  const awaited = hasFailed ? 'failed' : 'loading';
  return (
    <ShopPage
      title={translate('WC.DASHBOARD_MENU.E_STORE')}
      subtitle={translate('WC.SHOP.DESCRIPTION')}
      shops={shops ?? []}
      status={shops ? (shops.length > 0 ? undefined : 'empty') : awaited}
      onRetry={reload}
      emptyState={{ illustrationName: 'SEARCH', title: translate('WC.SHOP.EMPTY') }}
    >
      <FeaturedOffers />
    </ShopPage>
  );
}
