/*
 * Opens the editor for the contact named in the route.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { withPet } from '../components/withPet';
import { contactSections } from '../fields/model/contactFields';
import { PetEditor } from '../fields/PetEditor';
import { getProfessionTitle } from '../model/petLooks';

/** Edits one of the open pet's contacts, or adds it. */
export const MultiInputScreen = withPet(({ pet }) => {
  // A profession, as passed by `PetContactsScreen`. It sets both the title and the part of the pet
  // that is edited.
  const { itemToEdit } = useKuvRoute<'MultiInputScreen'>().params;
  return <PetEditor title={getProfessionTitle(itemToEdit)} pet={pet} part={itemToEdit} sections={contactSections} />;
});
