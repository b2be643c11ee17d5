import { createHash } from 'node:crypto';
import { Records } from './Records';

/** Somebody with an account. */
export interface Person {
  email: string;
  name: string;
  surname: string;
  /** ISO 3166, two letters. */
  country: string;
  phoneNumber?: string;
  /** False until the code of the registration was confirmed. */
  isConfirmed: boolean;
  /** Asks for a code by e-mail at every sign-in. */
  wantsCode: boolean;
  /** The CRM still lacks country and consents. */
  lacksData: boolean;
  /** The person's id in the cloud's services: used for the owner of appliances and in MQTT topics. */
  identityId: string;
  userId: string;
  accountId: string;
  /** Records that the cloud only stores and returns, without any logic. */
  records: Records;
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex');

type Given = Pick<Person, 'email' | 'name' | 'surname' | 'country'> & Partial<Person>;

/** The ids are derived from the address, so that they are the same in every run. */
export function createPerson(given: Given): Person {
  const id = hash(given.email.toLowerCase());
  return {
    isConfirmed: true,
    wantsCode: false,
    lacksData: false,
    identityId: `eu-west-1:${id.slice(0, 8)}-${id.slice(8, 12)}-${id.slice(12, 16)}-${id.slice(16, 20)}-${id.slice(20, 32)}`,
    userId: `005${id.slice(32, 47)}`,
    accountId: `001${id.slice(47, 62)}`,
    records: new Records(),
    ...given,
  };
}
