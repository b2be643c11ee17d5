/*
 * Picks the banner for a page, draws it with `FeaturesBanner` and handles its press. Pressing and
 * closing both record the banner's id as done, after which `useNewFeaturesBanners` no longer
 * offers it and the next open banner, if any, takes its place.
 */
import { useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { getActiveApplianceApplianceTypeName, getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { NewFeaturesBannerPageContent } from '../model/NewFeaturesBanner';
import { useNewFeaturesBanners } from '../useNewFeaturesBanners';
import { FeaturesBanner } from './FeaturesBanner';

interface NewFeatureBannerProps {
  page: NewFeaturesBannerPageContent;
  resetMargin?: boolean;
}

/** The banner for the home, or for a page of the active appliance. It isn't shown again after a press or closing. */
export function NewFeatureBanner({ page, resetMargin }: NewFeatureBannerProps) {
  const { getHomepageNewFeatureBanner, getApplianceNewFeatureBanner, setDoneNewFeaturesBanners } =
    useNewFeaturesBanners();
  // The lookup takes strings, so a missing type or brand is replaced by an empty one.
  const applianceType = useAppSelector(getActiveApplianceApplianceTypeName) ?? '';
  const brand = useAppSelector(getActiveApplianceBrand) ?? '';
  const banner =
    page === NewFeaturesBannerPageContent.HOMEPAGE
      ? getHomepageNewFeatureBanner()
      : getApplianceNewFeatureBanner({ applianceType, brand, page });
  if (!banner) return null;

  const { id, title, image, backgroundColor, screen, link } = banner;
  // The id is recorded first, whether or not anything can be opened. A screen has precedence; the
  // link is used if there is no screen or `openFromOutside` returns a falsy result.
  function open() {
    setDoneNewFeaturesBanners(id);
    if (screen && openFromOutside(screen)) return;
    if (link) void openAddress(link);
  }
  // The `key` gives each banner its own `FeaturesBanner`. Without it the next banner would inherit
  // the closed state of the one just closed and stay hidden.
  return (
    <FeaturesBanner
      key={id}
      title={translate(title)}
      image={image}
      backgroundColorFromExternalResource={backgroundColor}
      resetMargin={resetMargin}
      onPress={open}
      onClose={() => setDoneNewFeaturesBanners(id)}
    />
  );
}

export const HomeFeatureBanner = () => <NewFeatureBanner page={NewFeaturesBannerPageContent.HOMEPAGE} resetMargin />;
