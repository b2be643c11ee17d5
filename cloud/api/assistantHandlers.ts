/*
 * Links a person's account with voice assistants, in two ways. In the first, the app asks for a
 * code and opens a page whose address carries it, and the link is allowed when that page's form is
 * posted. In the second, consent given in the app links Alexa at once and answers with an address
 * to return to. Both keep their state in the cloud's `assistants`.
 */
import { randomUUID } from 'node:crypto';
import { assistants as known, type Assistant } from '@/account/assistants/model/assistants';
import type { authEndpoints } from '@/account/model/authEndpoints';
import type { Cloud } from '../Cloud';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Handlers } from './Handlers';
import { outsidePage } from './webPages';

/** Where an assistant's app may be led back to. */
const RETURNS = /^https:\/\/(layla|pitangui|alexa)\.kuv\.example\//;

/**
 * Own keys only, so that an inherited name such as "toString" is refused like an unknown one.
 */
const assistantOf = (name: unknown) => {
  if (!Object.hasOwn(known, String(name))) throw new Refusal(404, { error: { code: 'UNKNOWN_ASSISTANT' } });
  return name as Assistant;
};

export const assistantHandlers = ({ assistants }: Cloud): Handlers<typeof authEndpoints> => ({
  getSmartHomeLinks: ({ person }) => ({ payload: { linked: assistants.of(person) } }),
  startSmartHomeLink({ person, path, headers }) {
    const code = assistants.ask(person, assistantOf(path.assistant));
    return { payload: { url: `http://${headers.host}/assistants/${path.assistant}?code=${code}` } };
  },
  removeSmartHomeLink({ person, path }) {
    assistants.unlink(person, assistantOf(path.assistant));
    return { payload: {} };
  },
  sendAlexaConsent({ person, body: { redirect_uri, request_state: state } }) {
    // Checked before linking, so a refused address leaves the account as it was.
    if (!RETURNS.test(redirect_uri)) throw new Refusal(400, { error: { code: 'UNKNOWN_CLIENT' } });
    assistants.link(person, 'alexa');
    const answer = new URLSearchParams({ code: randomUUID(), state });
    return { payload: { url: `${redirect_uri}?${answer}` } };
  },
});

/** The page of an assistant's maker, on which a person allows it to speak to their appliances. */
export const serveAssistants =
  ({ assistants }: Cloud): Area =>
  ({ method, address, query }) => {
    const { name } = known[assistantOf(address.split('/')[1])];
    // The form has no action, so it posts to the address it was loaded from, and the code in the
    // query comes along.
    if (method !== 'POST')
      return outsidePage(
        name,
        `<p>May ${name} see and control your appliances?</p><form method="post"><button>Allow</button></form>`,
      );
    return assistants.allow(query.code ?? '')
      ? outsidePage('Linked', `<p>${name} can now control your appliances. You can close this page.</p>`)
      : outsidePage('This page is too old', '<p>Please start again in the app.</p>');
  };
