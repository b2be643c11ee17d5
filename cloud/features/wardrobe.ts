/*
 * Keeps a person's garments and their care labels. Listing, reading and changing go through the
 * shared record answers, while tags, care rules and photo results come from fixed samples. A
 * lived-in home starts with the sample garments.
 */
import { careRulesOf, sampleGarments } from '@/services/clients/wardrobeSamples';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import { listed, merged, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import { pickByPhoto } from '../api/pickByPhoto';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof labelInventoryEndpoints> = {
  itemList: listed('payload.labels'),
  itemDetails: saved('payload'),
  updateItem: merged(),
  deleteItem({ person, address }) {
    person.records.remove(address);
    return { payload: {} };
  },
  tagList: () => ({ payload: { tags: ['Everyday', 'Work', 'Sport', 'Evening', 'Kids', 'Winter'] } }),
  retrieveInventoryRules: ({ path }) => ({ payload: careRulesOf(path.applianceType) }),
  /** The care label of a sample garment. The last symbol has a low confidence, so the app asks the person for it. */
  predictSymbols({ body }) {
    // The first sample garment is left out of the choice, so a photo doesn't lead to it.
    const { symbols = [] } = pickByPhoto(body, sampleGarments.slice(1));
    // Three symbols get 0.96, 0.96 and 0.61; a garment without symbols gives no clusters.
    const clusters = symbols.map((name, place) => ({ name, confidence: place < symbols.length - 1 ? 0.96 : 0.61 }));
    return { payload: { clusters } };
  },
};

export const feature: Feature = () => ({
  clients: [serve('labelInventory', labelInventoryEndpoints, handlers)],
  furnishHome({ person, isLivedIn }) {
    if (isLivedIn) person.records.addAll('api/label-inventory/label', sampleGarments);
  },
});
