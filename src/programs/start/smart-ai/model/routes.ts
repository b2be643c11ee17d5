import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** Shows the current program draft. */
    SmartAiInfo: NoParams;
  }
}
