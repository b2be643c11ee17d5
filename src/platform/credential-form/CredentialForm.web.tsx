import type { CredentialFormProps } from './types';

export const CredentialForm = ({ children }: CredentialFormProps) => (
  // The fields and buttons inside handle the submit; the browser's own submit would leave the page.
  <form style={{ display: 'contents' }} onSubmit={(event) => event.preventDefault()} noValidate>
    {children}
  </form>
);
