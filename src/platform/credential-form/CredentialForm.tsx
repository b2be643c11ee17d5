/*
 * Returns its children as they are, without an element around them.
 */
import type { CredentialFormProps } from './types';

export const CredentialForm = ({ children }: CredentialFormProps) => children;
