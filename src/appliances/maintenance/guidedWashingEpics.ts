/*
 * Loads the questions for guided washing and drying, and turns the answers, or a photo of a label,
 * into a suggested program. Each request combines the model of the active appliance with the
 * choices in the guided washing state. Answers go back into that slice; failures are marked as a
 * failed reading in the appliances slice, so that a page can stop waiting.
 */
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import type { PhotoAdvice } from '@/services/model/records/programAdvice';
import { isDW } from '../model/ApplianceType';
import { WashingTypes } from '../model/durations/WashingTypes';
import { getMappedAttributes } from '../state/activeAppliance';
import { appliancesSlice } from '../state/appliancesSlice';
import { contentsOf } from '../state/guidedWashCluster';
import { guidedWashingSlice } from '../state/guidedWashingSlice';

const { actions, selectors } = guidedWashingSlice;
const { appliancesMicroService: client, labelInventoryMicroService } = httpClients;

/**
 * Takes the two drying types out, so that washing holds the remaining ones, whose questions are
 * stored together.
 */
const { DRY, SD, ...washing } = WashingTypes;
const isDrying = (type: WashingTypes) => type === DRY || type === SD;

/** The model data of the open appliance that suggestions depend on. */
function modelOf(state: AppState) {
  // Callers must cope with undefined here: they either make no request or spread it, which adds no
  // fields.
  const appliance = appliancesSlice.selectors.getActiveAppliance(state);
  if (!appliance) return undefined;
  const { applianceTypeName: applianceType, series, brand, unitName: unit } = appliance;
  const { platform, structure } = getMappedAttributes(state);
  return { applianceType, series, brand, unit, platform, structure };
}

/**
 * The same questions apply to all washing programs, with or without drying. The first one can't be asked without its
 * choices.
 */
function forAll(types: readonly string[], choices: unknown) {
  // Only a check, its result isn't used: an answer without choices ends in the failure 'questions'
  // instead of being stored.
  given(contentsOf(choices));
  // Every type gets the same choices: ['DW'] becomes { DW: choices }, and the two drying types
  // become two keys with one shared value.
  return actions.storeGuidedClusterChoices(Object.fromEntries(types.map((type) => [type, choices])));
}

const failing = (what: 'questions' | 'suggestion') => () => [appliancesSlice.actions.setFailedReading(what)];

/**
 * Shared by the three epics that end in a program, so they also share one loader and one failure
 * mark. An answer without advice counts as a failure.
 */
const suggestion = {
  store: ({ payload }: { payload: PhotoAdvice }) => actions.storeGuidedSuggestedProgram(given(payload)),
  loader: 'retrieveSuggestedProgram',
  onFailure: failing('suggestion'),
} as const;

export const guidedWashingEpics = [
  requestEpic('retrieveGuidedWashingCluster', {
    on: actions.retrieveGuidedWashingCluster,
    call(_, state) {
      // The empty object keeps the destructuring from throwing when no appliance is active; the
      // missing type then prevents the request.
      const { applianceType, series, brand, platform } = modelOf(state) ?? {};
      return applianceType
        ? client.retrieveGuidedWashingCluster({ applianceType, brand, series, platform })
        : undefined;
    },
    // A dishwasher's answer is stored under 'DW' alone, that of other appliances under each
    // washing type except DRY and SD.
    store: ({ payload }, _, state) =>
      forAll(isDW(modelOf(state)?.applianceType) ? ['DW'] : Object.values(washing), payload),
    onFailure: failing('questions'),
  }),

  requestEpic('retrieveGuidedDryingCluster', {
    on: actions.retrieveGuidedDryingCluster,
    call(_, state) {
      const model = modelOf(state);
      return model && client.retrieveGuidedDryingCluster(model);
    },
    store: ({ payload }) => forAll([DRY, SD], payload),
    onFailure: failing('questions'),
  }),

  requestEpic('retrieveGuidedWashingSuggestedProgram', {
    on: actions.retrieveGuidedWashingSuggestedProgram,
    call(more, state) {
      const { washingType, selectedChoices, dryLevel, dirtyLevel, clothColor } = selectors.getGuidedWashing(state);
      // The fields of the action come last, so they win over the stored choices of the same name.
      // An action without a payload adds nothing.
      const data = { ...modelOf(state), selectedChoices, dryLevel, dirtyLevel, clothColor, ...more };
      // The chosen washing type decides between the two, not the type of the appliance.
      return client.retrieveGuidedWashingSuggestedProgram({ data }, isDrying(washingType) ? 'drying' : 'washing');
    },
    ...suggestion,
  }),

  requestEpic('retrieveGuidedSuggestedProgramDW', {
    on: actions.retrieveGuidedSuggestedProgramDW,
    call(more, state) {
      // Choices for dishwashers have a field of their own in the state, but the request expects
      // them as selectedChoices.
      const { selectedChoicesDW: selectedChoices } = selectors.getGuidedWashing(state);
      const data = { ...modelOf(state), selectedChoices, ...more };
      return client.retrieveGuidedWashingSuggestedProgram({ data }, 'washing');
    },
    ...suggestion,
  }),

  requestEpic('retrieveSnapAndWash', {
    on: [actions.retrieveSnapAndWashSuggestedProgram, actions.retrieveSnapAndWashDW, actions.stopRetrieveSnapAndWash],
    call(photo, state) {
      // The stop action runs through this same epic without a photo. It makes no request, yet it
      // ends the loader and keeps the answer to an earlier photo from being stored.
      if (!photo) return undefined;
      // The active appliance picks the service call, whichever of the two photo actions was
      // dispatched.
      return isDW(modelOf(state)?.applianceType)
        ? labelInventoryMicroService.retrieveSnapWashDW({ data: {}, ...photo })
        : labelInventoryMicroService.retrieveSnapWashCycle(photo);
    },
    ...suggestion,
  }),
];
