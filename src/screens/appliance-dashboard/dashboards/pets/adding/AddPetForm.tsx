/*
 * Lets the person choose a new pet's type, type its name and add a photo. The form keeps no state:
 * the values come in as props and each change goes out through a callback to the page that holds
 * the draft. The photo's place shows a round button until there is an image, and then a portrait
 * that can be pressed to take another one.
 */
import { memo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import type { PetType } from '@/services/model/records/Pet';
import { PortraitButton } from '../components/PortraitButton';
import { petTypes } from '../fields/model/aboutFields';
import { PetChoiceInput } from '../fields/PetChoiceInput';
import { AddPhotoButton } from './AddPhotoButton';

interface AddPetFormProps {
  /**
   * Undefined until a type is chosen. If a photo comes first, PetPhoto uses the dog's picture as
   * its fallback.
   */
  selectedPetType: PetType | undefined;
  name: string;
  image: string | undefined;
  /**
   * Disables the photo's button in both of its forms.
   */
  isSaving: boolean;
  onChoosePetType: (type: PetType) => void;
  /**
   * Gets the text as it was typed. Spaces at the ends are removed only when the page saves.
   */
  onChangePetName: (name: string) => void;
  onAddPhoto: () => void;
}

export const AddPetForm = memo(function AddPetForm(props: AddPetFormProps) {
  const { selectedPetType, name, image, isSaving, onChoosePetType, onChangePetName, onAddPhoto } = props;
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Box width="50%" gap={24}>
        <PetChoiceInput
          inputTitle={translate('PET.ADD_PET.PET_TYPE')}
          choices={petTypes}
          selectedItem={selectedPetType}
          onChooseItem={onChoosePetType}
        />
        <TextField
          label={translate('PET.ADD_PET.PET_NAME_PLACEHOLDER')}
          value={name}
          maxLength={40}
          autoCapitalize="words"
          onChange={onChangePetName}
          testID="pet-name"
        />
      </Box>
      {image ? (
        <PortraitButton
          pet={{ image, type: selectedPetType }}
          isSaving={isSaving}
          onPress={onAddPhoto}
          testID="add-photo"
        />
      ) : (
        <AddPhotoButton
          text={translate('PET.ADD_PET.ADD_PHOTO')}
          disabledReason={isSaving ? translate('PET.PROFILE.SAVING') : undefined}
          onPress={onAddPhoto}
        />
      )}
    </Box>
  );
});
