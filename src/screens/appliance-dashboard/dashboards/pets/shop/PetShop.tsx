/*
 * Shows the shops for pet supplies, with promotions and a strip of further partner shops below.
 * useEStore requests both lists from the blog slice, reads them back from the store and maps them
 * to the form the shop page uses. The same request runs on mount, when the connection is back, and
 * when the person retries.
 */
import { useCallback, useEffect } from 'react';
import { useBackOnline } from '@/_shared/blocks/page-status/useBackOnline';
import { PictureCard } from '@/_shared/design-system/components/cards/PictureCard';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { openPartnerSite } from '@/screens/content/articles/openPartnerSite';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { ShopPage, shopWith } from '../../wine/explore/shop/ShopPage';
import { PromoBanners } from '../promotions/PromoBanners';

const { actions, selectors } = blogSlice;

/**
 * Created once for the module and used for both lists, so their entries have the same form.
 */
const shopOf = shopWith('partnerSite');

function useEStore() {
  const dispatch = useAppDispatch();
  const shops = useAppSelector(selectors.getEStoreData).map(shopOf);
  const more = useAppSelector(selectors.getEStoreAdditionalSection).map(shopOf);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'eStore'));
  // The stable identity matters: the effect below depends on it, and a new function on each render
  // would send the requests again each time. It must also return nothing, since React would take a
  // returned value as the effect's cleanup.
  const ask = useCallback(() => {
    dispatch(actions.retrieveEStoreData());
    dispatch(actions.retrieveEStoreAdditionalSection());
  }, [dispatch]);
  useEffect(ask, [ask]);
  useBackOnline(ask);
  return { shops, more, progress, retry: ask };
}

/** Shops for pet supplies. */
export function PetShop() {
  const { shops, more, progress, retry } = useEStore();
  // Only matters while there are no shops. 'ready' then means that the answer held none, so it
  // becomes 'empty'; no progress yet counts as 'loading'; any other value is passed on as it is.
  const awaited = progress === 'ready' ? 'empty' : (progress ?? 'loading');
  // Once there are shops the status is undefined, so a later request that is loading or has failed
  // doesn't replace them. The second list has no status of its own: while it's empty, its section
  // is left out.
  return (
    <ShopPage
      title={translate('PET.DASHBOARD_MENU.E_STORE')}
      subtitle={translate('PET.SHOP.DESCRIPTION')}
      shops={shops}
      status={shops.length > 0 ? undefined : awaited}
      onRetry={retry}
      emptyState={{ illustrationName: 'SEARCH', title: translate('PET.SHOP.EMPTY') }}
    >
      <PromoBanners screen={PetCampaignScreen.E_STORE} />
      {more.length > 0 && (
        <PageSection title={translate('PET.SHOP.MORE')}>
          <Strip>
            {more.map((shop) => (
              <PictureCard
                key={shop.id}
                width={160}
                imageHeight={104}
                image={contentPicture('offer', shop.image)}
                title={shop.title}
                onPress={() => openPartnerSite(shop, shop.id)}
              />
            ))}
          </Strip>
        </PageSection>
      )}
    </ShopPage>
  );
}
