import { endpoints, type Body } from '@/services/model/endpoint';
import type { AlertContact, AlertContacts, PhonePrefix } from './alertContacts';
import type { AllergyConsent } from './AllergyConsent';
import type { AlexaRequest, Assistant } from '../assistants/model/assistants';
import { aRecord, get, inDemo, notInDemo, post, remove, type Done } from '@/services/model/rows';
import { isRecord, maybe, numeric } from '@/services/model/shape';

type Payload = Record<string, unknown>;
type Agreement = { allergicProfile?: AllergyConsent };

/** The contacts are told apart by the numbers of their slots. */
const numbered = maybe({ contacts: maybe([{ id: numeric }]) });

/** Prefixes may come without their countries. */
const aPrefix = (value: unknown) => (typeof value === 'string' ? ([{ prefix: value }] as const) : isRecord(value));

/** The auth service: what the cloud keeps about the signed-in person. */
export const authEndpoints = endpoints({
  /** `tokenSigned` is the signature of the messaging connection. */
  introspectCognitoToken: get<() => Body<{ tokenSigned: string }>>('introspect'),
  getUserInfo: get<() => Body<Payload>>('user-info', aRecord),
  updateUserInfo: post<(changes: Payload) => Body<Payload>>('user-info', { sets: true }),
  setUserLanguage: post<(language: { userLanguage: string }) => Done>('user-info/language', { sets: true }),
  setUserInfoRemoteMonitoring:
    post<(consent: { privacyPolicyVersion?: string }) => Done>('user-info/remote-monitoring'),
  getPrivacyAgreement: get<() => Body<Agreement>>('privacy-agreement', aRecord, { demo: 'atOnce' }),
  sendPrivacyAgreement: post<(agreement: Agreement & { privacyPolicy?: { Special_consent_3__pc: boolean } }) => Done>(
    'privacy-agreement',
    { sets: true },
    notInDemo,
  ),
  getPhoneNumbers: get<() => Body<AlertContacts>>('phone-numbers', inDemo, {
    holds: { payload: { contacts: [{ id: numeric }] } },
  }),
  sendPhoneNumbers: post<(numbers: { contacts: readonly AlertContact[] }) => Partial<Body<AlertContacts>>>(
    'phone-numbers',
    { holds: { payload: numbered }, sets: true },
    notInDemo,
  ),

  getSmartHomeLinks: get<() => Body<{ linked: readonly Assistant[] }>>('smart-home', {
    holds: { payload: { linked: [] } },
  }),
  /** Gives the page on which the person allows it. */
  startSmartHomeLink: post<(assistant: Assistant) => Body<{ url: string }>>('smart-home/:assistant'),
  removeSmartHomeLink: remove<(assistant: Assistant) => Done>('smart-home/:assistant'),
  /** Allows what Alexa's app has asked for. The answer leads back there. */
  sendAlexaConsent: post<(asked: AlexaRequest) => Body<{ url: string }>>('smart-home/alexa/consent'),

  getAllPrefixPhone: get<() => Body<PhonePrefix[]>>('phone-prefixes', inDemo, { holds: { payload: [aPrefix] } }),
});
