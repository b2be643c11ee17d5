/*
 * Connects the link slots to `navDeepLink`. A link that comes while the app runs is opened
 * directly, whereas `launch` only returns actions, the loader first, and leaves it to its caller
 * to dispatch them in that order.
 */
import { launchLink } from '@/services/utils/launchLink';
import { utilsSlice } from '@/services/state/utilsSlice';
import { linkHandlers } from './linkHandlers';
import { DeepLinkBaseUrl } from './model/DeepLinkBaseUrl';
import { navDeepLink } from './navDeepLink';

const { setDeepLinkLoader, openDeeplinkBackground } = utilsSlice.actions;

/** Registers the link handlers once the subsystems are loaded. */
export const handleLinks = [
  linkHandlers.with({
    open: (url) => navDeepLink({ url, isAppOpen: true }),
    launch(url) {
      const isFamilySharing = url.includes(DeepLinkBaseUrl.CreateFamilySharing);
      return [setDeepLinkLoader(true), openDeeplinkBackground({ url, isAppOpen: false, isFamilySharing })];
    },
  }),
  launchLink.with({ open: async (link) => navDeepLink(link) }),
];
