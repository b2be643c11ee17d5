import type { Subsystem } from '@/app/core/Subsystem';
import { translationLoading } from '@/services/configuration/translationLoading';
import { analyticsEpics } from './analytics/analyticsEpics';
import { setAnalyticsSender } from './analytics/logMixPanelEvent';
import { sendEvent } from './analytics/sendEvent';
import { analyticsSlice } from './analytics/state/analyticsSlice';
import { deepLinkEpics } from './deep-links/deepLinkEpics';
import { handleLinks } from './deep-links/handleLinks';
import { welcomeEpics } from './delayed/welcomeEpics';
import { onStateChange } from './navigation/onStateChange';
import { followRoutes } from './navigation/routeTracking';
import { navigationSlice } from './navigation/state/navigationSlice';
import { errorSlice } from './state/errorSlice';
import { filtersSlice } from './state/filtersSlice';
import { loadersSlice } from './state/loadersSlice';
import { sessionSlice } from './state/sessionSlice';
import { TranslationsService } from './translations/TranslationsService';

translationLoading.start = () => {
  const translations = TranslationsService.getInstance();
  translations.init();
  return translations.isLoading$();
};

setAnalyticsSender(sendEvent);
followRoutes(onStateChange);
handleLinks();

export const frame: Subsystem = {
  name: 'frame',
  slices: [sessionSlice, loadersSlice, errorSlice, filtersSlice, navigationSlice, analyticsSlice],
  epics: [...analyticsEpics, ...deepLinkEpics, ...welcomeEpics],
};
