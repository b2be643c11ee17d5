import { locale } from '@/platform/locale/locale';
import { getLiferayLanguage } from './model/records/cmsLanguage';
import { HttpService } from './HttpService';
import type { Endpoint, RequestParts } from './model/endpoint';

let firstLocale: string | undefined;

/** The content management system's locale for the app's language, fixed at the first request. */
export const phoneCmsLocale = () =>
  (firstLocale ??= getLiferayLanguage(HttpService.getInstance().getLocalLanguage() || locale.language()));

/** The language of a request's response, in the format that its service expects. */
export function requestLanguage(kind: Endpoint['language'], available: RequestParts['languages']): string {
  const chosen = HttpService.getInstance().getLocalLanguage();
  if (kind !== 'cms') return chosen;
  return chosen ? getLiferayLanguage(chosen, available) : phoneCmsLocale();
}
