import type { ComponentType } from 'react';
import { useWithinEnrollment } from './useWithinEnrollment';

/** Doesn't render the page without a running enrollment, so that its effects don't run during the redirect. */
export const withinEnrollment = (Page: ComponentType): ComponentType =>
  function Step() {
    return useWithinEnrollment() && <Page />;
  };
