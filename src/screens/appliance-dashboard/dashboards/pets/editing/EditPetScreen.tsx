/*
 * Edits the fields in `aboutSections` for the open pet, with its portrait and a button that
 * deletes it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { PetPortrait } from '../components/PetPortrait';
import { withPet } from '../components/withPet';
import { aboutSections } from '../fields/model/aboutFields';
import { PetEditor } from '../fields/PetEditor';
import { useDeletePet } from './useDeletePet';

export const EditPetScreen = withPet(({ pet }) => {
  const askToDelete = useDeletePet(pet);
  // The name is the only field checked here. One made up of spaces counts as missing, because it's
  // trimmed first; `undefined` means that there is no problem.
  return (
    <PetEditor
      title={translate('PET.EDIT_PET.TITLE', { name: pet.name })}
      pet={pet}
      part="about"
      sections={aboutSections}
      problemOf={({ name }) => (name?.trim() ? undefined : 'PET.ADD_PET.NO_NAME')}
      removeButton={(submit) => ({
        label: translate('PET.EDIT_PET.DELETE'),
        variant: 'dangerGhost',
        // `PetEditor` provides `submit`, so a confirmed deletion is sent through the editor like
        // its other actions.
        onPress: () => askToDelete(submit),
        testID: 'delete-pet',
      })}
    >
      <Box alignItems="center">
        <PetPortrait pet={pet} place="editor" />
      </Box>
    </PetEditor>
  );
});
