import { randomUUID } from 'node:crypto';
import { assistants as known, type Assistant } from '@/account/assistants/model/assistants';
import type { authEndpoints } from '@/account/model/authEndpoints';
import type { Cloud } from '../Cloud';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Handlers } from './Handlers';

/** Where an assistant's app may be led back to. */
const RETURNS = /^https:\/\/(layla|pitangui|alexa)\.kuv\.example\//;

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
    if (!RETURNS.test(redirect_uri)) throw new Refusal(400, { error: { code: 'UNKNOWN_CLIENT' } });
    assistants.link(person, 'alexa');
    const answer = new URLSearchParams({ code: randomUUID(), state });
    return { payload: { url: `${redirect_uri}?${answer}` } };
  },
});

const page = (title: string, content: string) => ({
  contentType: 'text/html',
  body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; padding: 72px 24px; font: 17px/1.5 Lato, sans-serif; color: #313131; background: #fff; text-align: center }
  button { font: bold 17px Lato, sans-serif; padding: 14px 32px; border: 0; border-radius: 28px; background: #0A648B; color: #fff }
</style>
<h1>${title}</h1>
${content}
</html>`,
});

/** The page of an assistant's maker, on which a person allows it to speak to their appliances. */
export const serveAssistants =
  ({ assistants }: Cloud): Area =>
  ({ method, address, query }) => {
    const { name } = known[assistantOf(address.split('/')[1])];
    if (method !== 'POST')
      return page(
        name,
        `<p>May ${name} see and control your appliances?</p><form method="post"><button>Allow</button></form>`,
      );
    return assistants.allow(query.code ?? '')
      ? page('Linked', `<p>${name} can now control your appliances. You can close this page.</p>`)
      : page('This page is too old', '<p>Please start again in the app.</p>');
  };
