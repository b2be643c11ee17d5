/*
 * Answers requests in a fixed order: pages first, which need no token, then the account behind the
 * bearer token. With a token, "crm/me" returns the person's labelled data, and an address ending
 * in their account id accepts changes. These go straight into the shared person object, so other
 * services see them at once.
 */
import type { PersonAccountChanges } from '@/account/model/sfConfig';
import type { Person } from '../accounts/Person';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Sessions } from '../accounts/Sessions';
import { pageAt, pageText } from './webPages';

/**
 * Reads two lower-case letters from the start of the header: "de-AT,de;q=0.9" gives "de", and "*"
 * falls back to English. An ill-formed region code makes `of` throw, so dataOf leaves out the call
 * when the country is empty.
 */
const countryName = (code: string, acceptLanguage = '') =>
  new Intl.DisplayNames(/^[a-z]{2}/.exec(acceptLanguage)?.[0] ?? 'en', { type: 'region' }).of(code);

const dataOf = ({ name, surname, email, phoneNumber, country }: Person, language?: string) => ({
  Name: `${name} ${surname}`,
  Email: email,
  Phone: phoneNumber,
  Country: country && countryName(country, language),
});

/** The CRM: the person accounts, which the app patches with the CRM's own token, and the page that shows one. */
export const createCrm =
  (sessions: Sessions): Area =>
  ({ method, headers, address, body }) => {
    const language = headers['accept-language'];
    // "crm/terms" is looked up as "terms". "crm/me" matches no page and goes on to the token
    // check.
    const page = pageAt(address.split('/').slice(1).join('/'), language);
    if (page) return { body: page, contentType: 'text/html' };
    const person = sessions.ofToken('access_token', headers.authorization?.replace('Bearer ', ''))?.person;
    if (person && address === 'crm/me') {
      const named = Object.entries(dataOf(person, language)).map(([name, value]) => [pageText(name, language), value]);
      return { body: Object.fromEntries(named) as object };
    }
    if (!person || !address.endsWith(`/${person.accountId}`))
      throw new Refusal(401, { message: 'Not the account of this token' });
    const { Country_ISO_Code_1__c: country } = body as PersonAccountChanges;
    if (method === 'PATCH' && country) Object.assign(person, { country, lacksData: false });
    return { body: {} };
  };
