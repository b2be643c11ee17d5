/*
 * Storybook story that edits the VET contact of a pet and switches the selected pet while a draft
 * is open. Two dogs are stored and the first is selected before the story plays. The play function
 * types a name, selects the other dog and expects the field to be empty again.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { withPet } from '../components/withPet';
import { petsSlice } from '../state/petsSlice';
import { contactSections } from './model/contactFields';
import { PetEditor } from './PetEditor';

const { setSelectedPet, storePetData } = petsSlice.actions;

const VetOfOpenPet = withPet(({ pet }) => (
  <PetEditor title={pet.name} pet={pet} part="VET" sections={contactSections} />
));

const meta = {
  component: VetOfOpenPet,
  parameters: { slices: [demoSlice, petsSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    // Neither dog has contacts, so contactTexts gives an empty name for both.
    dispatch(storePetData(['Luna', 'Rocky'].map((name) => ({ id: name, petId: name, name, type: 'dog' }))));
    dispatch(setSelectedPet('Luna'));
  },
} satisfies Meta<typeof VetOfOpenPet>;
export default meta;

/** A notice may lead to the pets, and there to the profile of another one above. */
export const GivesItsChangesToNoOtherPet: StoryObj<typeof meta> = {
  async play() {
    // Queried anew at each call, as the input may be replaced when the pet changes.
    const name = () => screen.getByTestId('field-name');
    await userEvent.type(await screen.findByTestId('field-name'), 'Dr Keller');
    await expect(name()).toHaveValue('Dr Keller');
    getStore().dispatch(setSelectedPet('Rocky'));
    await waitFor(() => expect(name()).toHaveValue(''));
  },
};
