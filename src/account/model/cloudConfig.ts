/** The identity pool, which gives temporary credentials for the cloud's file storage. Empty until it's configured. */
export const cloudConfig = {
  cognito: {
    identityPoolId: process.env.EXPO_PUBLIC_IDENTITY_POOL_ID ?? '',
    region: process.env.EXPO_PUBLIC_IDENTITY_POOL_REGION ?? '',
    /** Under which the pool knows the identities that the maker's own sign-in gives. */
    developerProvider: process.env.EXPO_PUBLIC_IDENTITY_POOL_PROVIDER ?? '',
  },
  cognitoIdentityEndpoint: process.env.EXPO_PUBLIC_IDENTITY_POOL_URL ?? '',
};
