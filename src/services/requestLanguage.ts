import { locale } from '@/platform/locale/locale';
import { getLiferayLanguage } from './model/records/cmsLanguage';
import { HttpService } from './HttpService';
import type { Endpoint, RequestParts } from './model/endpoint';

let firstLocale: string | undefined;

/** The content management system's locale for the language that the app spoke when it first asked. */
export const phoneCmsLocale = () =>
  (firstLocale ??= getLiferayLanguage(HttpService.getInstance().getLocalLanguage() || locale.language()));

/** In which language a request asks for its answer, as its service names languages. */
export function requestLanguage(kind: Endpoint['language'], available: RequestParts['languages']): string {
  const chosen = HttpService.getInstance().getLocalLanguage();
  if (kind !== 'cms') return chosen;
  return chosen ? getLiferayLanguage(chosen, available) : phoneCmsLocale();
}
