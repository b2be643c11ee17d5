/*
 * Offers the auth endpoints and the federated sign-in as one client.
 */
import { defer } from 'rxjs';
import { defineMicroservice } from '@/services/defineMicroservice';
import { authEndpoints } from './model/authEndpoints';
import { federatedSignIn } from './sign-in/federatedSignIn';

const client = defineMicroservice({
  service: 'auth',
  endpoints: authEndpoints,
  demo: async () => (await import('./AuthDemoAnswers')).authDemoAnswers,
});

export const AuthMicroservice = {
  ...client,
  // Because of defer, nothing starts until somebody subscribes, and each subscription signs in
  // anew.
  federatedSignIn: (...login: Parameters<typeof federatedSignIn>) => defer(() => federatedSignIn(...login)),
};
