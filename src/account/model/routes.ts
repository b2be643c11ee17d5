import type { NoParams } from '@/app/core/Routes';
import type { AuthData, UserInfo } from './AuthData';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The reason is why a person finds themselves there without having asked for it. */
    Ciam: { reason?: string };
    SignUpChoice: NoParams;
    RegistrationPreview: NoParams;
    Registration: NoParams;
    OTP: { isSignUp?: boolean };
    ForgotPsw: { email?: string };
    DataIntegration: { updateAuthDataPayload?: AuthData; userInfoDataPayload?: UserInfo };

    Profile: NoParams;
    MyProfileView: NoParams;

    GeneralSettings: NoParams;
    LanguageSelection: NoParams;
    HomeScreenSettings: NoParams;
    NotificatinsSettings: NoParams;
    AccessibilityWebview: NoParams;
  }
}
