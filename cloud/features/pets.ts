/*
 * Keeps a person's pets as records under one address in their own record store. Adding, editing
 * and deleting act on the address of the request, and reading for the home screen lists the same
 * records. Deleting also has to reach the pet's tasks, which `forgetPet` handles.
 */
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import { listed } from '../api/answers';
import { publish } from '../api/assets';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import { forgetPet } from './petTasks';

const PETS = 'api/pet/v3/pet';

const petHandlers: Handlers<typeof utilityEndpoints> = {
  retrievePetData: listed(''),
  // The body is spread after the creation time, so a `createdAtUnix` in the request wins over the
  // server's clock. The time is in whole seconds, not milliseconds.
  addPet: ({ person, address, body }) => ({
    payload: person.records.add(address, { createdAtUnix: Math.floor(Date.now() / 1000), ...body }),
  }),
  // What a request leaves out stays as it was.
  editPet: ({ person, address, path, body }) => ({
    payload: person.records.merge(address, { ...body, id: path.id }),
  }),
  deletePet({ person, address, path }) {
    person.records.remove(address);
    forgetPet(person, path.id);
    return { payload: {} };
  },
  uploadPetPhoto: async ({ headers, body }) => ({
    url: await publish(body.get('image'), `http://${headers.host}`, { isGuarded: true }),
  }),
};

export const feature: Feature = () => ({
  clients: [serve('commands', utilityEndpoints, petHandlers)],
  homeModules: {
    pets: ({ person }) => person.records.list(PETS),
  },
  furnishHome({ person, isLivedIn }) {
    // Only a lived-in home gets the demo pets; otherwise the list starts without them.
    if (!isLivedIn) return;
    person.records.addAll(PETS, utilityDemoAnswers.retrievePetData?.());
  },
});
