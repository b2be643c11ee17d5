import { env } from '@/app/core/rootConfig';

/** How the app's own links begin. */
export const DeepLinkBaseUrl = {
  App: 'kuv://',
  Web: `${env.LINK_URL}/`,
  /** Followed by what names the invitation. */
  CreateFamilySharing: `${env.LINK_URL}/FamilyInvitation?invitation=`,
} as const;
