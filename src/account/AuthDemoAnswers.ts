/*
 * Answers for three auth endpoints, given without any request. Each is a function that returns its
 * payload, and the list of prefixes is built from the table of countries.
 */
import type { DemoAnswers } from '@/services/model/endpoint';
import type { authEndpoints } from './model/authEndpoints';

/**
 * Plain numbers, without the plus sign. getAllPrefixPhone adds it, so Austria: 43 becomes {
 * country: 'Austria', prefix: '+43' }.
 */
const prefixes = {
  Australia: 61,
  Austria: 43,
  Belgium: 32,
  Brazil: 55,
  Bulgaria: 359,
  China: 86,
  Croatia: 385,
  Czechia: 420,
  Denmark: 45,
  Finland: 358,
  France: 33,
  Germany: 49,
  Greece: 30,
  Hungary: 36,
  India: 91,
  Ireland: 353,
  Italy: 39,
  Japan: 81,
  Netherlands: 31,
  Norway: 47,
  Poland: 48,
  Portugal: 351,
  Romania: 40,
  Slovakia: 421,
  Slovenia: 386,
  Spain: 34,
  Sweden: 46,
  Switzerland: 41,
  Türkiye: 90,
  Ukraine: 380,
  'United Kingdom': 44,
  'United States, Canada': 1,
};

export const authDemoAnswers: DemoAnswers<typeof authEndpoints> = {
  // From a range that is reserved for fictional numbers.
  getPhoneNumbers: () => ({
    payload: { contacts: [{ id: 0, name: 'Anna', prefix: '+44', phoneNumber: '7700900461' }] },
  }),
  getPrivacyAgreement: () => ({ payload: { allergicProfile: { Special_consent_1__pc: true } } }),
  getAllPrefixPhone: () => ({
    payload: Object.entries(prefixes).map(([country, code]) => ({ country, prefix: `+${code}` })),
  }),
};
