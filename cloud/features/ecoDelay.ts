/*
 * Keeps the settings for a delayed, economical start, one record for each appliance in the
 * person's records. Both reading endpoints use `read`, which tells their requests apart by the
 * query.
 */
import type { EcoDelayAppliances, EcoDelayStart } from '@/services/model/records/ecoDelay';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const at = (macAddress: string | undefined) => `api/utils/eco-delay-start/${macAddress}`;

/**
 * Two requests share this path. The one with a model asks whether the service is offered, which is so for dishwashers.
 */
function read({ person, query }: Call): { payload: EcoDelayStart & EcoDelayAppliances } {
  const saved = person.records.read(at(query.macAddress)) as EcoDelayStart | undefined;
  // What counts is that the parameter is present, not its value, so an empty model is still the
  // question for the service.
  if (!('applianceModel' in query)) return { payload: saved ?? {} };
  // `firstConfiguration` stays true until settings are saved for this macAddress.
  return { payload: query.applianceType === 'DW' ? { firstConfiguration: !saved, slotsSuggested: true } : {} };
}

const handlers: Handlers<typeof utilityEndpoints> = {
  getEcoDelayStart: read,
  retrieveEcoDelayStartAppliances: read,
  // Replaces the record as a whole: a field that the body leaves out isn't kept from before.
  setEcoDelayStart({ person, body: { macAddress, isActive, plan, hours } }) {
    person.records.replace(at(macAddress), { isActive, plan, hours });
    return { result: { resultCode: '0', response: 'New customization for eco-delay-start successfully saved!' } };
  },
};

export const feature: Feature = () => ({ clients: [serve('commands', utilityEndpoints, handlers)] });
