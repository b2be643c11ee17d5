import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { PetType } from '@/services/model/records/Pet';
import { PortraitButton } from '../components/PortraitButton';
import { PetChoiceInput } from '../fields/PetChoiceInput';
import { AddPhotoButton } from './AddPhotoButton';

interface AddPetFormProps {
  selectedPetType: PetType | undefined;
  name: string;
  image: string | undefined;
  isSaving: boolean;
  onChoosePetType: (type: PetType) => void;
  onChangePetName: (name: string) => void;
  onAddPhoto: () => void;
}

const types = [
  { value: PetType.DOG, label: 'PET.PET_TYPES.DOG', icon: 'dog' },
  { value: PetType.CAT, label: 'PET.PET_TYPES.CAT', icon: 'cat' },
] as const;

export const AddPetForm = memo(function AddPetForm(props: AddPetFormProps) {
  const { selectedPetType, name, image, isSaving, onChoosePetType, onChangePetName, onAddPhoto } = props;
  return (
    <View style={styles.form}>
      <View style={styles.half}>
        <PetChoiceInput
          inputTitle={translate('PET.ADD_PET.PET_TYPE')}
          choices={types}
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
      </View>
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
    </View>
  );
});

const styles = StyleSheet.create({
  form: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  half: { width: '50%', gap: 24 },
});
