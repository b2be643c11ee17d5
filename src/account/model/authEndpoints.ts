import { as, endpoints, type Body } from '@/services/model/endpoint';
import type { AlertContact, AlertContacts, PhonePrefix } from './alertContacts';
import type { AllergyConsent } from './AllergyConsent';
import type { AlexaRequest, Assistant } from '../assistants/model/assistants';
import { isRecord, maybe, numeric } from '@/services/model/shape';

type Payload = Record<string, unknown>;

/** The contacts are told apart by the numbers of their slots. */
const numbered = maybe({ contacts: maybe([{ id: numeric }]) });

/** Prefixes may come without their countries. */
const aPrefix = (value: unknown) => (typeof value === 'string' ? ([{ prefix: value }] as const) : isRecord(value));

/** The auth service: what the cloud keeps about the signed-in person. */
export const authEndpoints = endpoints({
  /** `tokenSigned` is the signature of the messaging connection. */
  introspectCognitoToken: { method: 'GET', path: 'introspect', answer: as<Body<{ tokenSigned: string }>>() },
  getUserInfo: { method: 'GET', path: 'user-info', answer: as<Body<Payload>>(), holds: { payload: {} } },
  updateUserInfo: {
    method: 'POST',
    path: 'user-info',
    request: (changes: Payload) => ({ body: changes }),
    sets: true,
    answer: as<Body<Payload>>(),
  },
  setUserLanguage: {
    method: 'POST',
    path: 'user-info/language',
    request: (language: { userLanguage: string }) => ({ body: language }),
    sets: true,
  },
  setUserInfoRemoteMonitoring: {
    method: 'POST',
    path: 'user-info/remote-monitoring',
    request: (consent: { privacyPolicyVersion?: string }) => ({ body: consent }),
  },
  getPrivacyAgreement: {
    method: 'GET',
    path: 'privacy-agreement',
    answer: as<Body<{ allergicProfile?: AllergyConsent }>>(),
    holds: { payload: {} },
    demo: 'atOnce',
  },
  sendPrivacyAgreement: {
    method: 'POST',
    path: 'privacy-agreement',
    request: (agreement: { allergicProfile?: AllergyConsent; privacyPolicy?: { Special_consent_3__pc: boolean } }) => ({
      body: agreement,
    }),
    sets: true,
    demo: 'empty',
  },
  getPhoneNumbers: {
    method: 'GET',
    path: 'phone-numbers',
    answer: as<Body<AlertContacts>>(),
    holds: { payload: { contacts: [{ id: numeric }] } },
    demo: 'delayed',
  },
  sendPhoneNumbers: {
    method: 'POST',
    path: 'phone-numbers',
    request: (numbers: { contacts: readonly AlertContact[] }) => ({ body: numbers }),
    answer: as<Partial<Body<AlertContacts>>>(),
    holds: { payload: numbered },
    sets: true,
    demo: 'empty',
  },

  getSmartHomeLinks: {
    method: 'GET',
    path: 'smart-home',
    answer: as<Body<{ linked: readonly Assistant[] }>>(),
    holds: { payload: { linked: [] } },
  },
  /** Gives the page on which the person allows it. */
  startSmartHomeLink: {
    method: 'POST',
    path: 'smart-home/:assistant',
    request: (assistant: Assistant) => ({ path: { assistant } }),
    answer: as<Body<{ url: string }>>(),
  },
  removeSmartHomeLink: {
    method: 'DELETE',
    path: 'smart-home/:assistant',
    request: (assistant: Assistant) => ({ path: { assistant } }),
  },
  /** Allows what Alexa's app has asked for. The answer leads back there. */
  sendAlexaConsent: {
    method: 'POST',
    path: 'smart-home/alexa/consent',
    request: (asked: AlexaRequest) => ({ body: asked }),
    answer: as<Body<{ url: string }>>(),
  },

  getAllPrefixPhone: {
    method: 'GET',
    path: 'phone-prefixes',
    answer: as<Body<PhonePrefix[]>>(),
    holds: { payload: [aPrefix] },
    demo: 'delayed',
  },
});
