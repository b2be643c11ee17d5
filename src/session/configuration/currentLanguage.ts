import { locale } from '@/platform/locale/locale';
import { HttpService } from '@/services/HttpService';

/** The app's language: the chosen one, else the device's. */
export const currentLanguage = () => HttpService.getInstance().getLocalLanguage() || locale.language();
