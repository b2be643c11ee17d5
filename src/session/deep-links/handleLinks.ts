import { ownLinks } from '@/app/core/openAddress';
import { utilsSlice } from '@/services/state/utilsSlice';
import { linkHandlers } from './linkHandlers';
import { DeepLinkBaseUrl } from '@/app/frame/navigation/model/DeepLinkBaseUrl';
import { navDeepLink, screenOfLink } from './navDeepLink';

const { setDeepLinkLoader, openDeeplinkBackground } = utilsSlice.actions;

const isOwn = (url: string) =>
  [DeepLinkBaseUrl.App, DeepLinkBaseUrl.Web].some((base) => url.startsWith(base)) && screenOfLink(url) !== undefined;

/** Registers the link handlers once the subsystems are loaded. */
export const handleLinks = [
  linkHandlers.with({
    open: (url) => navDeepLink({ url, isAppOpen: true }),
    launch(url) {
      const isFamilySharing = url.includes(DeepLinkBaseUrl.CreateFamilySharing);
      return [setDeepLinkLoader(true), openDeeplinkBackground({ url, isAppOpen: false, isFamilySharing })];
    },
  }),
  // Phones would open them in the browser, and browsers in another tab.
  ownLinks.with({
    open(url) {
      if (!isOwn(url)) return false;
      navDeepLink({ url, isAppOpen: true });
      return true;
    },
  }),
];
