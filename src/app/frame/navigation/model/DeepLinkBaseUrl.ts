import { env } from '@/app/core/rootConfig';

/** The prefixes of the app's own links. */
export const DeepLinkBaseUrl = {
  App: 'kuv://',
  Web: `${env.LINK_URL}/`,
  /** Followed by the id of the invitation. */
  CreateFamilySharing: `${env.LINK_URL}/FamilyInvitation?invitation=`,
} as const;
