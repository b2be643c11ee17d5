/*
 * Starts the timer of an assisted recipe step on the refrigerator, reads the running timer back
 * and loads recipe details. A started step is first stored with an end worked out on this phone,
 * and then the timer is retrieved; `storeTimer` merges that reading with the stored step. The two
 * share the started step in the refrigerator slice, so it has to be stored before the timer is
 * read.
 */
import { timeOf } from '@/app/core/timeOf';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import type { AssistedRecipeTimerRequest } from '@/appliances/model/AssistedRecipeTimerRequest';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { RunningTimer } from '@/services/model/records/recipeTimer';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { StartedStep } from '../state/timerState';

const { actions, selectors } = refrigeratorSlice;
const client = httpClients.appliancesMicroService;

/**
 * `timer.time` counts minutes: 30 gives an end 30 * 60,000 = 1,800,000 ms from now. It must
 * convert to a number, because `toISOString` throws on an invalid date.
 */
const startedStep = ({ macAddress, timer }: AssistedRecipeTimerRequest): StartedStep => ({
  macAddress,
  recipeId: timer.recipeId,
  recipeStepId: timer.recipeStepId,
  endsAt: new Date(Date.now() + Number(timer.time) * 60_000).toISOString(),
});

/**
 * The timer's own `recipeId` wins over the `idRef` of its recipe. Without a recipe the timer is
 * stored with an empty object, but the detail as null.
 */
function storeTimer(timers: RunningTimer, macAddress: string, started: StartedStep | null) {
  const { recipeDetail, recipeStepId = 0, steps = [] } = timers.body ?? {};
  const recipeId = timers.recipeId ?? recipeDetail?.idRef;
  // Step ids are compared as texts, so 21 and '21' match; the appliance and the recipe must be
  // strictly equal.
  const isSame =
    started?.macAddress === macAddress &&
    started.recipeId === recipeId &&
    String(started.recipeStepId) === String(recipeStepId);
  // A timer that still runs after its end has been started anew by another phone.
  const ownEnd = isSame && Date.parse(started.endsAt) > Date.now() ? started.endsAt : undefined;
  const end = timeOf(timers.endsAt);
  // A readable end from the reply wins. Otherwise this phone's own end is used, provided that it
  // belongs to the same step and is still ahead; if not, the end stays undefined.
  const endsAt = Number.isNaN(end) ? ownEnd : new Date(end).toISOString();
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
    // In demo mode the request's own timer is stored as if it had been read from the appliance.
    store(_, request, state, { id: macAddress }) {
      const started = startedStep(request);
      return [
        actions.storeStartedRecipeStep(started),
        ...(demoSlice.selectors.getIsDemoMode(state) ? storeTimer({ body: request.timer }, macAddress, started) : []),
        actions.storeRecipeTimerOutcome('started'),
        actions.retrieveAssistedRecipeTimer(),
      ];
    },
    // An unconfirmed start still keeps the step, so that a later reading without an end can take
    // it from there. A definite failure leaves the previously started step untouched.
    onFailure: (_error, request, _state, isUnconfirmed) =>
      isUnconfirmed
        ? [actions.storeStartedRecipeStep(startedStep(request)), actions.storeRecipeTimerOutcome('unconfirmed')]
        : [actions.storeRecipeTimerOutcome('failed')],
    rereads: () => actions.retrieveAssistedRecipeTimer(),
  }),

  openApplianceEpic('retrieveAssistedRecipeTimerEpic', {
    on: actions.retrieveAssistedRecipeTimer,
    call: (macAddress) => client.retrieveRecipeTimer(macAddress),
    store: ({ payload }, _payload, state, { id: macAddress }) =>
      payload?.timers && storeTimer(payload.timers, macAddress, selectors.getStartedRecipeStep(state)),
  }),

  openApplianceEpic('retrieveAssistedRecipeDetailEpic', {
    on: actions.retrieveAssistedRecipeDetail,
    call: (macAddress, { id }) => httpClients.hobsMicroservice.getRecipeDetail({ macAddress, id }),
    store: ({ payload }, _payload, _state, { id: macAddress }) =>
      actions.storeAssistedRecipeDetail(payload ? { ...payload, macAddress } : null),
    loader: actions.setLoadingAssistedRecipe,
  }),
];
