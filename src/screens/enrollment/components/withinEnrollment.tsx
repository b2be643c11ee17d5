import type { ComponentType } from 'react';
import { useWithinEnrollment } from './useWithinEnrollment';

/** Without an enrollment the step isn't drawn at all, so that it begins nothing on its way home. */
export const withinEnrollment = (Page: ComponentType): ComponentType =>
  function Step() {
    return useWithinEnrollment() && <Page />;
  };
