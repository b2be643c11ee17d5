/*
 * Answers requests for program advice, either from the values of a request or from a photo.
 * Value-based advice comes from the same demo functions that the app has, while photos are matched
 * against one of two fixed lists. Nothing is stored, so an answer depends on the request alone.
 */
import { getDemoMockObject } from '@/appliances/demo/getDemoMockObject';
import { adviseProgram, adviseSnapAndDry, adviseStarCycle, fabricNames } from '@/appliances/demo/programAdvice';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { mixedDishes, mixedLaundry } from '@/services/clients/wardrobeSamples';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import type { PhotoAdvice } from '@/services/model/records/programAdvice';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { pickByPhoto } from '../api/pickByPhoto';
import type { Feature } from '../Feature';

/**
 * Some helpers return a whole answer and are passed on as they are, while the others return only
 * the content and need the `payload` wrapper. Keep that difference when adding a handler.
 */
const guides: Handlers<typeof appliancesEndpoints> = {
  retrieveGuidedWashingCluster: ({ path }) => getDemoMockObject('GUIDED_WASHING_CLUSTER', path.applianceType!),
  retrieveGuidedDryingCluster: () => getDemoMockObject('GUIDED_DRYING_CLUSTER', 'TD'),
  retrieveGuidedWashingSuggestedProgram: ({ body, path }) => ({ payload: adviseProgram(body, path.kind) }),
  retrieveJollyCycleParams: () => ({ payload: fabricNames }),
  retrieveSuggestedJollyCycleParams: ({ body }) => ({ payload: adviseStarCycle(body.categories) }),
  retrieveSnapAndDryProgram: ({ query }) => adviseSnapAndDry(query),
};

/**
 * Each entry pairs what a photo may show with the program to advise; the mixed load comes first.
 * `look` hands the whole list to `pickByPhoto`.
 */
const laundry: PhotoAdvice[] = [
  mixedLaundry,
  { seen: 'WHITES', prName: 'IOT_WASH_PERFECT_WHITE' },
  { seen: 'DARKS', prName: 'DARK_COLOURS' },
  { seen: 'DELICATES', prName: 'DELICATES' },
];

const dishes: PhotoAdvice[] = [
  mixedDishes,
  { seen: 'POTS', prName: 'PROGRAMS.DW.POTS_AND_PANS', functionalId: 10 },
  { seen: 'GLASSES', prName: 'PROGRAMS.DW.GLASS', functionalId: 7 },
];

/** Photos of laundry and of dishes are sent to the same endpoint. */
function look({ body }: Call) {
  // The type of appliance is inside a JSON text in the form field `payload`. Without that field,
  // '{}' is parsed, the type is undefined and the photo counts as laundry.
  const isOfDishes = JSON.parse(body.get('payload') ?? '{}').applianceType === 'DW';
  return { payload: pickByPhoto(body, isOfDishes ? dishes : laundry) };
}

/**
 * Both photo operations share `look`, because the body and not the operation tells dishes from
 * laundry.
 */
export const feature: Feature = () => ({
  clients: [
    serve('commands', appliancesEndpoints, guides),
    serve('labelInventory', labelInventoryEndpoints, { retrieveSnapWashCycle: look, retrieveSnapWashDW: look }),
  ],
});
