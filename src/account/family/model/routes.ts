import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `showPopup` says that family sharing isn't offered. */
    FamilySharing: { showPopup?: boolean };
    CreateFamilySharing: { showPopup?: boolean };
    /** Without a code that can be read the page says so. */
    FamilyInvitation: { invitation?: unknown };
    ShareLinkFamilySharing: NoParams;
    ScanQrFamilySharing: NoParams;
    OwnerChoice: NoParams;
    ApplianceOwnerList: NoParams;
    FaqAndHowToFamilySharing: NoParams;
  }
}
