import type { UserInfo } from '@/account/model/AuthData';
import { rootConfig } from '@/app/core/rootConfig';

/** The person's profile in the demo. */
export const demoUserProfile: UserInfo = {
  email: rootConfig.demo.email,
  fullName: 'Demo User',
  sfUserId: null,
  sfAccessToken: null,
  cognitoIdentityId: null,
};
