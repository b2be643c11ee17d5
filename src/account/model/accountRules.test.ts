/*
 * Checks the account's form rules and its reading of failures and tokens, as tables of input and
 * expected result. The registration rows alter a valid form and compare the names of the fields
 * that then have a problem. The sign-in rows cover the check before sending and the wording of
 * failures, which rests on `refusalCode`.
 */
import { describe, expect, test } from 'vitest';
import { HttpFailure } from '@/services/HttpFailure';
import { refusalCode } from './ciamErrors';
import { claimsOfToken } from './claimsOfToken';
import { formProblem } from './formProblem';
import { registrationProblems, type RegistrationValues } from './registrationRules';
import { missingInSignIn } from './signInRules';

/**
 * Has no problems itself, so a row's result comes from its own changes. The empty phone number and
 * the two consents left at false are valid.
 */
const complete: RegistrationValues = {
  email: 'ada@kuv.example',
  name: 'Ada',
  surname: 'Lovelace',
  phonenumber: '',
  countryCode: 'IT',
  password: 'Engine1843',
  confirmPassword: 'Engine1843',
  privacyThirdParties: false,
  marketing: false,
  termsAndCondition: true,
  eula: true,
};

describe('registration', () => {
  // 'Ab1' fails by its length alone, 'engine1843' for want of a capital and 'EngineRoom' for want
  // of a digit.
  test.each<[Partial<RegistrationValues>, string[]]>([
    [{}, []],
    [{ email: 'ada@kuv' }, ['email']],
    [{ email: ' ada@kuv.example ' }, []],
    [{ name: '  ', surname: '' }, ['name', 'surname']],
    [{ phonenumber: '+39 (02) 123-456' }, []],
    [{ phonenumber: '12345' }, ['phonenumber']],
    [{ phonenumber: '02 none' }, ['phonenumber']],
    [{ countryCode: '' }, ['countryCode']],
    [{ password: 'Ab1', confirmPassword: 'Ab1' }, ['password']],
    [{ password: 'engine1843', confirmPassword: 'engine1843' }, ['password']],
    [{ password: 'EngineRoom', confirmPassword: 'EngineRoom' }, ['password']],
    [{ confirmPassword: 'Engine1844' }, ['confirmPassword']],
    [{ termsAndCondition: false, eula: false }, ['termsAndCondition', 'eula']],
  ])('with %j lacks %j', (changed, expected) => {
    const problems = registrationProblems({ ...complete, ...changed });
    // Fields without a problem are present with undefined, so they are dropped here. The rest keep
    // the key order of `registrationProblems`, which the expected lists must follow.
    expect(Object.entries(problems).flatMap(([field, problem]) => (problem ? [field] : []))).toEqual(expected);
  });
});

const failed = (status: number, message?: string) =>
  new HttpFailure('failed', { response: { status, data: { error: { message } } } });

describe('sign-in', () => {
  // A password of one space passes, since only the e-mail is trimmed.
  test.each([
    ['', 'x', 'email'],
    ['ada', 'x', 'email'],
    ['ada@kuv.example', '', 'password'],
    ['ada@kuv.example', ' ', undefined],
  ])('with "%s" and "%s" points to %s', (email, password, field) => {
    expect(missingInSignIn(email, password)?.field).toBe(field);
  });

  // A 400 with unknown words takes the code passed as `usual`; a 408 or 500 doesn't. The 403
  // passes only if `HttpFailure` marks it as `isFromGateway`, as it would otherwise count as a
  // refusal.
  test.each([
    [{ response: { status: 401, data: { error: { code: 'INVALID_CREDENTIALS' } } } }, 'WRONG_CREDENTIALS'],
    [{ response: { status: 429, data: { error: { code: 'TOO_MANY_ATTEMPTS' } } } }, 'TOO_MANY_ATTEMPTS'],
    [failed(400, 'invalid grant'), 'WRONG_CREDENTIALS'],
    [failed(429), 'TOO_MANY_ATTEMPTS'],
    [failed(408), 'SERVICE_FAILED'],
    [failed(500, 'internal error'), 'SERVICE_FAILED'],
    [new HttpFailure('', { response: { status: 403, data: null }, text: '<html>Blocked' }), 'SERVICE_FAILED'],
    [new Error('Network Error'), 'NO_ANSWER'],
  ])('puts %j into words', (failure, text) => {
    expect(formProblem(failure, 'INVALID_CREDENTIALS').textKey).toBe(`CIAM.SIGN_IN.${text}`);
  });
});

// 'toString' is inherited by every plain object, so a lookup by `in` would wrongly take it for a
// code.
test.each([
  ['GENERIC_INV_OTP', 'GENERIC_INV_OTP'],
  [new Error('GENERIC_INV_OTP'), 'GENERIC_INV_OTP'],
  [{ code: 'EMAIL_IN_USE' }, 'EMAIL_IN_USE'],
  [{ error: { code: 'EMAIL_IN_USE' } }, 'EMAIL_IN_USE'],
  [{ response: { status: 400, data: { error: { code: 'WEAK_PASSWORD' } } } }, 'WEAK_PASSWORD'],
  [{ message: 'toString' }, undefined],
  [null, undefined],
])('finds the refusal in %j', (failure, code) => {
  expect(refusalCode(failure)).toBe(code);
});

// 'no token' has no second part, so `JSON.parse` gets an empty text and throws, which gives no
// claims.
test.each([
  [`h.${btoa('{"country":"IT","email":null,"iat":1}')}.s`, { country: 'IT' }],
  // "ü~" needs the two characters in which the two forms of Base64 differ.
  [
    `h.${Buffer.from('{"name":"Jürgen ü~?>","country":"DE"}').toString('base64url')}.s`,
    { country: 'DE', name: 'Jürgen ü~?>' },
  ],
  ['no token', {}],
  [undefined, {}],
])('reads the claims of the token %s', (token, claims) => {
  expect(claimsOfToken(token)).toEqual(claims);
});
