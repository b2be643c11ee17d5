import { timeOf } from '@/app/core/timeOf';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { RunningTimer, StepTimer } from '@/services/model/records/recipeTimer';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { StartedStep } from '../state/timerState';

const { actions, selectors } = refrigeratorSlice;
const client = httpClients.appliancesMicroService;

const startedStep = ({ recipeId, recipeStepId, time }: StepTimer): StartedStep => ({
  recipeId,
  recipeStepId,
  endsAt: new Date(Date.now() + Number(time) * 60_000).toISOString(),
});

function storeTimer(timers: RunningTimer, started: StartedStep | null) {
  const { recipeDetail, recipeStepId = 0, steps = [] } = timers.body ?? {};
  const recipeId = timers.recipeId ?? recipeDetail?.idRef;
  const isOwn = started?.recipeId === recipeId && started?.recipeStepId === recipeStepId;
  const end = timeOf(timers.endsAt);
  const endsAt = Number.isNaN(end) ? (isOwn ? started?.endsAt : undefined) : new Date(end).toISOString();
  const copied = { recipeDetail: recipeDetail ?? {}, recipeStepId, steps };
  return [
    actions.storeAssistedRecipeTimer({ ...timers, ...copied, recipeId, endsAt }),
    actions.storeAssistedRecipeDetail(recipeDetail ?? null),
  ];
}

export const assistedRecipeEpics = [
  openApplianceEpic('setAssistedRecipeTimerEpic', {
    on: actions.setAssistedRecipeTimer,
    call: (_, request) => client.setRecipeTimer(request),
    store(_, { timer }, state) {
      const started = startedStep(timer);
      return [
        actions.storeStartedRecipeStep(started),
        ...(demoSlice.selectors.getIsDemoMode(state) ? storeTimer({ body: timer }, started) : []),
        actions.storeRecipeTimerOutcome('started'),
        actions.retrieveAssistedRecipeTimer(),
      ];
    },
    onFailure: (_error, { timer }, _state, isUnconfirmed) =>
      isUnconfirmed
        ? [actions.storeStartedRecipeStep(startedStep(timer)), actions.storeRecipeTimerOutcome('unconfirmed')]
        : [actions.storeRecipeTimerOutcome('failed')],
    rereads: () => actions.retrieveAssistedRecipeTimer(),
  }),

  openApplianceEpic('retrieveAssistedRecipeTimerEpic', {
    on: actions.retrieveAssistedRecipeTimer,
    call: (macAddress) => client.retrieveRecipeTimer(macAddress),
    store: ({ payload }, _payload, state) =>
      payload?.timers && storeTimer(payload.timers, selectors.getStartedRecipeStep(state)),
  }),

  openApplianceEpic('retrieveAssistedRecipeDetailEpic', {
    on: actions.retrieveAssistedRecipeDetail,
    call: (macAddress, { id }) => httpClients.hobsMicroservice.getRecipeDetail({ macAddress, id }),
    store: ({ payload }, _payload, _state, { id: macAddress }) =>
      actions.storeAssistedRecipeDetail(payload ? { ...payload, macAddress } : null),
    loader: actions.setLoadingAssistedRecipe,
  }),
];
