import type { ReactNode } from 'react';

interface PopUpData {
  /** Finished texts, or keys. */
  headerTitle?: string;
  content?: ReactNode;
  buttonText?: string;
  onPress?: () => void;
  isLeftIconBgRed?: boolean;
  /** The route has replaced the one that opened it, so closing it returns to the page before that. */
  navigateWithPop?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    FullScreenPopUp: { renderData: PopUpData };
    /** Finished texts, and the address of a picture. */
    PermissionDeniedScreen: { headerTitle?: string; description?: string; imageSource?: string; textButton?: string };
  }
}
