/** How the identity pool knows the app and its people. Its address, and the storage's, stand in `env`. */
export const cloudConfig = {
  cognito: {
    identityPoolId: process.env.EXPO_PUBLIC_IDENTITY_POOL_ID ?? '',
    region: process.env.EXPO_PUBLIC_IDENTITY_POOL_REGION ?? 'local',
    /** Under which the pool knows the identities that the maker's own sign-in gives. */
    developerProvider: process.env.EXPO_PUBLIC_IDENTITY_POOL_PROVIDER ?? 'login.kuv.example',
  },
};
