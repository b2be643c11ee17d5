import { smartgridDemoAnswers } from '@/services/clients/SmartgridDemoAnswers';
import { smartgridEndpoints } from '@/services/model/smartgridEndpoints';
import { merged } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof smartgridEndpoints> = {
  setScheduleCommandOptions: merged(),
  retrieveSmartSolar({ person, address }) {
    const providers = person.records.list(address) as { name: string }[];
    return { payload: { count: providers.length, providers } };
  },
  saveLinkedEnergyProvider: ({ person, address, path }) => ({
    payload: person.records.replace(address, { name: path.providerName }),
  }),
  retrieveEnergyProviderLinkLogin: ({ path }) => ({
    result: { link: `https://${path.providerName?.toLowerCase()}.example/login` },
  }),
  retrieveEnergyProviderUserContracts: () => ({ result: { data: [{ id: '1', name: 'Home' }] } }),
  unlinkEnergyProvider: ({ person, address }) => ({ payload: person.records.remove(address) ?? {} }),
};

export const feature: Feature = () => ({
  clients: [serve('smartgrid', smartgridEndpoints, handlers, smartgridDemoAnswers)],
});
