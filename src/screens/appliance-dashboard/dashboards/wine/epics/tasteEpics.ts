import { catchError, of } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { statusOf } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { ExpertSurvey, TasteProfile, TasteSurvey } from '@/services/model/records/wineRecords';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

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
          if (statusOf(error) !== 404) throw error;
          // No taste is saved.
          return of({ status: 404, data: { payload: { payload: {} } as TasteProfile } });
        }),
      ),
    store: ({ payload: profile }, macAddress) => [
      ...(profile.datatype === 'Expert' ? [actions.storeExpertTaste(profile as TasteSurvey<ExpertSurvey>)] : []),
      actions.storeMyPreferences({ macAddress, profile }),
    ],
    loader: 'retrievePreferences',
  }),
  cellarEpic('sendPreference', {
    on: actions.sendPreferences,
    call: (macAddress, preferences) => client.sendPreferences({ macAddress, preferences }),
    // The response may only have the wines that suit the taste.
    store: ({ payload }, macAddress, sent) =>
      actions.storeMyPreferences({ macAddress, profile: { ...sent, ...payload } }),
    loader: 'sendPreferences',
  }),
  requestEpic('completeSurvey', {
    on: actions.completeSurvey,
    call: ({ PK, SK }) => client.completeSurvey({ PK, SK }),
    store(_, { applianceId, isVirtual }) {
      // Only if the person is still on this page.
      if (NavigationService.getCurrentRouteName() === 'MyTaste')
        NavigationService.navigate('MyTaste', { prev_screen: Screen.MyAppliances, isVirtual });
      return appliancesSlice.actions.updateApplianceAttributes({
        applianceId,
        attributes: { completeMyTasteProfile: 1 },
      });
    },
  }),
];
