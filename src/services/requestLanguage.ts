import { locale } from '@/platform/locale/locale';
import { getLiferayLanguage } from './model/records/cmsLanguage';
import { HttpService } from './HttpService';
import type { Endpoint, RequestParts } from './model/endpoint';

/** In which language a request asks for its answer, as its service names languages. */
export function requestLanguage(kind: Endpoint['language'], available: RequestParts['languages']): string {
  const chosen = HttpService.getInstance().getLocalLanguage();
  return kind === 'cms' ? getLiferayLanguage(chosen || locale.language(), available) : chosen;
}
