import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** About the program that is being prepared. */
    SmartAiInfo: NoParams;
  }
}
