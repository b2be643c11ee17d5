import { openApplianceEpic } from '@/appliances/applianceEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { RunningTimer } from '@/services/model/records/recipeTimer';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions } = refrigeratorSlice;
const client = httpClients.appliancesMicroService;

function storeTimer(timers: RunningTimer) {
  const { recipeDetail, recipeStepId = 0, steps = [] } = timers.body ?? {};
  return [
    actions.storeAssistedRecipeTimer({ ...timers, recipeDetail: recipeDetail ?? {}, recipeStepId, steps }),
    actions.storeAssistedRecipeDetail(recipeDetail ?? null),
  ];
}

export const assistedRecipeEpics = [
  openApplianceEpic('setAssistedRecipeTimerEpic', {
    on: actions.setAssistedRecipeTimer,
    call: (_, request) => client.setRecipeTimer(request),
    store(_, { recipeId, timer }, state) {
      const endsAt = new Date(Date.now() + Number(timer.time) * 60_000).toISOString();
      const inDemo = demoSlice.selectors.getIsDemoMode(state) ? storeTimer({ recipeId, endsAt, body: timer }) : [];
      return [...inDemo, actions.storeRecipeTimerOutcome('started'), actions.retrieveAssistedRecipeTimer()];
    },
    onFailure: (_error, _payload, _state, isUnconfirmed) => [
      actions.storeRecipeTimerOutcome(isUnconfirmed ? 'unconfirmed' : 'failed'),
    ],
    rereads: () => actions.retrieveAssistedRecipeTimer(),
  }),

  openApplianceEpic('retrieveAssistedRecipeTimerEpic', {
    on: actions.retrieveAssistedRecipeTimer,
    call: (macAddress) => client.retrieveRecipeTimer(macAddress),
    store: ({ payload }) => payload?.timers && storeTimer(payload.timers),
  }),

  openApplianceEpic('retrieveAssistedRecipeDetailEpic', {
    on: actions.retrieveAssistedRecipeDetail,
    call: (macAddress, { id }) => httpClients.hobsMicroservice.getRecipeDetail({ macAddress, id }),
    store: ({ payload }, _payload, _state, { id: macAddress }) =>
      actions.storeAssistedRecipeDetail(payload ? { ...payload, macAddress } : null),
    loader: actions.setLoadingAssistedRecipe,
  }),
];
