import { spokenLanguage } from '@/app/core/translate';
import { HttpService } from '@/services/HttpService';

/** The language of the dates under a chart. */
export function getMomentPhoneLanguage(): string {
  const language = HttpService.getInstance().getLocalLanguage() || spokenLanguage() || 'en';
  return language === 'zh' ? 'en' : language;
}
