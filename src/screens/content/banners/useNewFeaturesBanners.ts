/*
 * Offers the banners that are still open and a way to mark one as done. Marking changes the state
 * that the hook selects from, so the component renders again without that banner.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NewFeaturesBannerPageContent } from './model/NewFeaturesBanner';
import { newFeaturesBannersSlice } from './state/newFeaturesBannersSlice';

const { actions, selectors } = newFeaturesBannersSlice;

interface AppliancePage {
  applianceType: string;
  brand: string;
  page: NewFeaturesBannerPageContent;
}

export function useNewFeaturesBanners() {
  const dispatch = useAppDispatch();
  const items = useAppSelector(selectors.getNewFeaturesBannerItems);
  const done = useAppSelector(selectors.getDoneNewFeaturesBanner);
  // Keeps the stored order, so the first match below is the earliest in the list.
  const openOn = (page: NewFeaturesBannerPageContent) =>
    items.filter(({ id, pageContent }) => pageContent === page && !done.includes(id));
  return {
    getHomepageNewFeatureBanner: () => openOn(NewFeaturesBannerPageContent.HOMEPAGE)[0] ?? null,
    // Brand and type must both be listed; a banner that lacks either list matches no appliance.
    getApplianceNewFeatureBanner: ({ applianceType, brand, page }: AppliancePage) =>
      openOn(page).find((banner) => banner.brand?.includes(brand) && banner.applianceType?.includes(applianceType)) ??
      null,
    setDoneNewFeaturesBanners: (id: string) => void dispatch(actions.addDoneNewFeaturesBanners(id)),
  };
}
