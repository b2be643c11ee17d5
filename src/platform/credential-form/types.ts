import type { ReactNode } from 'react';

/** Holds the fields that belong together, so that a browser's password manager can fill and keep them. */
export interface CredentialFormProps {
  children: ReactNode;
}
