/** The identity pool's ids. The URLs of the pool and the storage are in `env`. */
export const cloudConfig = {
  cognito: {
    identityPoolId: process.env.EXPO_PUBLIC_IDENTITY_POOL_ID ?? '',
    region: process.env.EXPO_PUBLIC_IDENTITY_POOL_REGION || 'local',
    /** The key under which the pool expects the token: the domain name of the identity service. */
    developerProvider: process.env.EXPO_PUBLIC_IDENTITY_POOL_PROVIDER || 'login.kuv.example',
  },
};
