import { logger } from '@/app/core/logger';
import { bringSubsystems } from '@/app/core/session';
import { getStore } from '@/app/core/storeHandle';
import { links } from '@/platform/links/links';

const failed = (error: unknown) => logger.warn('[deep link] not opened', error);

/** What handles links comes with the subsystems, after the first screen. */
const handlers = async () => {
  const [{ navDeepLink }, { DeepLinkBaseUrl }, { utilsSlice }] = await Promise.all([
    import('./navDeepLink'),
    import('./model/DeepLinkBaseUrl'),
    import('@/services/state/utilsSlice'),
    bringSubsystems(),
  ]);
  return { navDeepLink, familySharing: DeepLinkBaseUrl.CreateFamilySharing, utils: utilsSlice.actions };
};

async function openLaunchUrl() {
  const url = await links.takeLaunchUrl();
  if (!url) return;
  const { familySharing, utils } = await handlers();
  const { dispatch } = getStore();
  dispatch(utils.setDeepLinkLoader(true));
  dispatch(utils.openDeeplinkBackground({ url, isAppOpen: false, isFamilySharing: url.includes(familySharing) }));
}

/** Opens the links that come from outside: each one while the app runs, and the one that has launched it. */
export function startDeepLinks() {
  links.subscribe((url) => {
    handlers().then(({ navDeepLink }) => navDeepLink({ url, isAppOpen: true }), failed);
  });
  openLaunchUrl().catch(failed);
}
