import type { ReactNode } from 'react';

/** Groups the fields of a sign-in, so that a browser's password manager can fill and save them. */
export interface CredentialFormProps {
  children: ReactNode;
}
