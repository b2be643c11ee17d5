import { randomUUID } from 'node:crypto';
import { getOptions } from '@/account/model/signUpOptions';
import { createPerson } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import { outsidePage } from './webPages';

/** The allowed redirect URLs: the app on a phone, or in a browser on this machine. */
const RETURNS = /^(kuv:\/\/|http:\/\/(127\.0\.0\.1|localhost)(:\d+)?\/)signed-in$/;

const titleOf = (provider: string | undefined) =>
  getOptions(String).find((option) => option.provider === provider && provider !== 'email')?.title;

interface Asked {
  provider: string;
  redirect_uri: string;
  code_challenge: string;
}

/** The URL of a provider's sign-in page; undefined for an unknown provider. */
export const socialSignInPage = (host: string, { provider, redirect_uri, code_challenge }: Asked) =>
  titleOf(provider) && `http://${host}/identity/${provider}?${new URLSearchParams({ redirect_uri, code_challenge })}`;

/** Simulates the sign-in pages of other services. Each has one user, who is new to the maker's cloud at first. */
export const serveIdentities =
  ({ people, sessions }: Cloud): Area =>
  ({ method, address, query: { redirect_uri = '', code_challenge: challenge } }) => {
    const provider = address.split('/')[1];
    const title = titleOf(provider);
    if (!title || !challenge || !RETURNS.test(redirect_uri)) throw new Refusal(400, { error: 'Not a sign-in' });
    const email = `robin@${provider}.example`;
    if (method !== 'POST')
      return outsidePage(
        title,
        `<p>Kuv asks who you are.</p><form method="post"><button>Continue as ${email}</button></form>`,
      );

    const known = people.find(email);
    const person = known ?? createPerson({ email, name: 'Robin', surname: 'Weber', country: '', lacksData: true });
    if (!known) people.add(person, randomUUID());
    return { status: 303, location: `${redirect_uri}?session_id=${sessions.open(person, { challenge }).id}` };
  };
