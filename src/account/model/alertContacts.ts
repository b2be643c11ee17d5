/** Somebody who is told when a purifier measures carbon monoxide. */
export interface AlertContact {
  /** The slot that it fills, from 0. */
  id: number;
  name: string;
  prefix: string;
  phoneNumber: string;
}

export interface AlertContacts {
  contacts?: readonly AlertContact[];
}

/** "+39" for Italy. Several countries may share one. */
export interface PhonePrefix {
  country?: string;
  prefix: string;
}
