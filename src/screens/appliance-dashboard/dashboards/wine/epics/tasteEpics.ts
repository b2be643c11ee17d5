/*
 * Loads and saves a cellar's taste profile and marks its survey as completed. Loaded and saved
 * profiles both pass through withWines, which fetches the survey's wines if they are missing. A
 * saved profile that is complete leads to a further request, whose response sets an attribute of
 * the appliance. That attribute keeps the request from being sent again for later changes.
 */
import { catchError, map, mergeMap, of, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { ExpertSurvey, TasteProfile, TasteSurvey } from '@/services/model/records/wineRecords';
import { isVirtualCellar } from '../model/cellarKinds';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { completionOf } from '../taste/model/suggestedWines';
import { levelOf } from '../taste/model/survey';
import { cellarEpic } from './cellarEpic';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/** Adds the survey's wines, which the service may have left out. Without them it's a profile all the same. */
function withWines(profile: Partial<TasteProfile>): Observable<{ status: number; data: TasteProfile }> {
  // The wines are set after the spread, so they replace the profile's own payload. If there are
  // none, the result has an empty object instead of undefined.
  const answered = (wines: TasteProfile['payload'] = {}) => ({ status: 200, data: { ...profile, payload: wines } });
  const isSaved = !!(profile.datatype ?? profile.type);
  // An empty object counts as a payload, so it doesn't start a request. A profile without a
  // datatype or type hasn't been saved and has no survey to take wines from.
  if (profile.payload || !isSaved) return of(answered(profile.payload));
  // The level decides which survey to ask, as only the matching one has the wines of this profile.
  const isExpert = levelOf(profile) === 'ENROLLMENT_WC.EXPERT';
  const survey: Observable<{ data: TasteSurvey }> = isExpert ? client.getSurveyExpert() : client.getSurveyBeginner();
  return survey.pipe(
    map(({ data }) => answered(data.payload)),
    catchError(() => of(answered())),
  );
}

/** Marks a cellar's survey as completed, if it isn't yet. */
function completed(macAddress: string, state: AppState) {
  // Returns a list to spread into the caller's actions. It's empty if a key is missing, since the
  // request needs both PK and SK, or if the attribute is already set.
  const cellar = appliancesSlice.selectors.getAppliance(state, macAddress);
  if (!cellar?.PK || !cellar.SK || cellar.attributes?.completeMyTasteProfile) return [];
  const { PK, SK } = cellar;
  return [actions.completeSurvey({ PK, SK, applianceId: macAddress, isVirtual: isVirtualCellar(cellar) })];
}

/** The taste survey and its result. */
export const tasteEpics = [
  requestEpic('retrieveSurveyExpert', {
    on: actions.retrieveSurveyExpert,
    call: () => client.getSurveyExpert(),
    store: (survey) => actions.storeExpertTaste(survey),
  }),
  cellarEpic('retrievePreferences', {
    on: actions.retrievePreferences,
    call: (macAddress) =>
      client.getPreferences({ macAddress }).pipe(
        catchError((error: unknown) => {
          // Other failures are passed on, as an empty profile would look as if no taste had been
          // saved.
          if (!saysNo(error)) throw error;
          // The service may refuse to tell of a cellar for which no taste is saved.
          return of({ data: { payload: {} } });
        }),
        mergeMap(({ data }) => withWines(data.payload)),
      ),
    // An expert's profile is also stored as the expert survey. This depends on datatype alone, not
    // on type.
    store: (profile, macAddress) => [
      ...(profile.datatype === 'Expert' ? [actions.storeExpertTaste(profile as TasteSurvey<ExpertSurvey>)] : []),
      actions.storeMyPreferences({ macAddress, profile }),
    ],
    loader: 'retrievePreferences',
  }),
  cellarEpic('sendPreference', {
    on: actions.sendPreferences,
    // The response contributes only its wines. What was sent is spread last and so wins over it.
    call: (macAddress, preferences) =>
      client
        .sendPreferences({ macAddress, preferences })
        .pipe(mergeMap(({ data }) => withWines({ payload: data?.payload?.payload, ...preferences }))),
    // The profile is stored first. Only at exactly 100 is the survey completed, with the address
    // from the request rather than the active cellar's.
    store: (profile, macAddress, _, state) => [
      actions.storeMyPreferences({ macAddress, profile }),
      ...(completionOf(profile) === 100 ? completed(macAddress, state) : []),
    ],
    loader: 'sendPreferences',
  }),
  requestEpic('completeSurvey', {
    on: actions.completeSurvey,
    // The service only needs the two keys. The rest of the payload is for store.
    call: ({ PK, SK }) => client.completeSurvey({ PK, SK }),
    store(_, { applianceId, isVirtual }) {
      // Only if the person is still on this page.
      if (NavigationService.getCurrentRouteName() === 'MyTaste')
        NavigationService.navigate('MyTaste', { prev_screen: Screen.MyAppliances, isVirtual });
      // Updates the appliance in the state, which is what completed checks the next time.
      return appliancesSlice.actions.updateApplianceAttributes({
        applianceId,
        attributes: { completeMyTasteProfile: 1 },
      });
    },
  }),
];
