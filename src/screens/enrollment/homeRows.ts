/*
 * Turns the update campaigns, grouped by MAC address, into one flat list of actions for the store.
 * An appliance whose campaigns yield no action adds nothing.
 */
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { OtaCampaign } from '@/services/model/records/OtaCampaign';
import { campaignActions } from './state/campaigns';

export const homeRows = {
  activeOTACampaigns: {
    module: 'activeOTACampaigns',
    store: (campaigns: Record<string, OtaCampaign[]>, { state }) =>
      Object.entries(campaigns).flatMap(([macAddress, own]) => campaignActions(macAddress, own, state)),
  },
} satisfies HomeRows;
