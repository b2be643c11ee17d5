import { useKuvRoute } from '@/app/core/useKuvRoute';
import { withPet } from '../components/withPet';
import { contactSections, contactTexts, withContact } from '../fields/model/contactFields';
import { PetEditor } from '../fields/PetEditor';
import { getProfessionTitle } from '../model/petLooks';

/** Edits one of the open pet's contacts, or adds it. */
export const MultiInputScreen = withPet(({ pet }) => {
  const { itemToEdit } = useKuvRoute<'MultiInputScreen'>().params;
  return (
    <PetEditor
      title={getProfessionTitle(itemToEdit)}
      pet={pet}
      sections={contactSections}
      saved={contactTexts(pet, itemToEdit)}
      withTexts={(texts) => withContact(pet, itemToEdit, texts)}
    />
  );
});
