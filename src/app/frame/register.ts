import { logFile } from '@/app/core/LoggerService';
import type { Subsystem } from '@/app/core/Subsystem';
import { translationLoading } from '@/services/configuration/translationLoading';
import { analyticsEpics } from './analytics/analyticsEpics';
import { analytics } from './analytics/logMixPanelEvent';
import { sendEvent } from './analytics/sendEvent';
import { analyticsSlice } from './analytics/state/analyticsSlice';
import { deepLinkEpics } from './deep-links/deepLinkEpics';
import { handleLinks } from './deep-links/handleLinks';
import { welcomeEpics } from './delayed/welcomeEpics';
import { writeLogFile } from './files/writeLogFile';
import { onStateChange } from './navigation/onStateChange';
import { routeFollower } from './navigation/routeTracking';
import { navigationSlice } from './navigation/state/navigationSlice';
import { filtersSlice } from './state/filtersSlice';
import { changesSlice } from './state/changesSlice';
import { loadersSlice } from './state/loadersSlice';
import { sessionSlice } from './state/sessionSlice';
import { TranslationsService } from './translations/TranslationsService';
import { widgetsSlice } from './widgets/state/widgetsSlice';

function startTranslations() {
  const translations = TranslationsService.getInstance();
  translations.init();
  return translations.isLoading$();
}

export const frame: Subsystem = {
  name: 'frame',
  slices: [sessionSlice, loadersSlice, changesSlice, filtersSlice, navigationSlice, analyticsSlice, widgetsSlice],
  epics: [...analyticsEpics, ...deepLinkEpics, ...welcomeEpics],
  brings: [
    translationLoading.with({ start: startTranslations }),
    analytics.with({ send: sendEvent }),
    routeFollower.with({ follow: onStateChange }),
    logFile.with({ write: writeLogFile }),
    ...handleLinks,
  ],
};
