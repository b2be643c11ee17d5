import type { CredentialFormProps } from './types';

export const CredentialForm = ({ children }: CredentialFormProps) => (
  // The fields and buttons inside send it; a browser that did so itself would leave the page.
  <form style={{ display: 'contents' }} onSubmit={(event) => event.preventDefault()} noValidate>
    {children}
  </form>
);
