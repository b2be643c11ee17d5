import { beforeEach, expect, test, vi } from 'vitest';
import { biometrics } from './biometrics.ts';

/** Answers the person's finger or face, of which the phone may know more later: that locks older values for good. */
const phone = vi.hoisted(() => ({ IS_IOS: false, questions: 0, known: 1, value: undefined as number | undefined }));

vi.mock('../platformFlags', () => ({
  get IS_IOS() {
    return phone.IS_IOS;
  },
}));

vi.mock('expo-secure-store', () => ({
  canUseBiometricAuthentication: () => true,
  deleteItemAsync: async () => void (phone.value = undefined),
  async getItemAsync() {
    if (phone.value === undefined) return null;
    phone.questions += 1;
    if (phone.value !== phone.known) throw new Error('The value is locked');
    return '1';
  },
  async setItemAsync() {
    // An iPhone changes a value that is there already without a question, and leaves its lock as it is.
    if (phone.IS_IOS) phone.value ??= phone.known;
    else [phone.value, phone.questions] = [phone.known, phone.questions + 1];
  },
}));

beforeEach(() => Object.assign(phone, { questions: 0, value: undefined }));

test.each([
  ['an iPhone', true],
  ['Android', false],
])('%s asks once to enable the check, also after a new finger or face has locked it', async (_, IS_IOS) => {
  Object.assign(phone, { IS_IOS });
  expect([await biometrics.enable('You?'), phone.questions]).toEqual([true, 1]);
  phone.known += 1;
  expect(await biometrics.confirm('You?')).toBe(false);
  phone.questions = 0;
  expect([await biometrics.enable('You?'), phone.questions]).toEqual([true, 1]);
  expect(await biometrics.confirm('You?')).toBe(true);
});
