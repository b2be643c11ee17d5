import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonTextTransparentUnderlined } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextTransparentUnderlined';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';
import type { PetType } from '@/services/model/records/Pet';
import { PhotoProgress } from '../components/PhotoProgress';
import { usePetChange } from '../usePetChange';
import { AddPetForm } from './AddPetForm';

const takePhoto = () => NavigationService.navigate('AddPetCamera', { isForNewPet: true });

/** In the corner of the page, where others have the buttons of their bar. */
function TutorialSkipButton() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.skip, { top: top + 12 }]}>
      <ButtonTextTransparentUnderlined testID="SkipBtn" onPress={NavigationService.goBack}>
        {translate('GLOBALS.GENERAL.SKIP').toUpperCase()}
      </ButtonTextTransparentUnderlined>
    </View>
  );
}

/** Adds a pet with its name and type. All other data can be added in its profile. */
export function AddPetScreen() {
  const { photo, fromAddTask } = useKuvRoute<'AddPet'>().params;
  const [type, setType] = useState<PetType>();
  const [name, setName] = useState('');
  const { submit, isSaving, hasFailed } = usePetChange();

  const missing = !type ? 'PET.ADD_PET.NO_TYPE' : !name.trim() ? 'PET.ADD_PET.NO_NAME' : undefined;
  const add = () =>
    submit(petsSlice.actions.addNewPetData({ name: name.trim(), type, image: photo }), NavigationService.goBack);
  return (
    <View style={styles.page}>
      <PageFrame
        onBack={null}
        buttons={{
          buttonPrimary: {
            label: translate('PET.ADD_PET.CONFIRM'),
            isDisabled: !!missing,
            disabledReason: missing && translate(missing),
            isLoading: isSaving,
            onPress: add,
            testID: 'save',
          },
        }}
      >
        <Box gap={8}>
          <Typography variant="title_md" headingLevel={1} textAlign="center">
            {translate('PET.ADD_PET.TITLE')}
          </Typography>
          <Typography variant="body_md_regular" textAlign="center">
            {translate(fromAddTask ? 'PET.ADD_PET.FOR_TASK' : 'PET.ADD_PET.DESCRIPTION')}
          </Typography>
        </Box>
        {hasFailed && <NotSavedNote />}
        <AddPetForm
          selectedPetType={type}
          name={name}
          image={photo}
          isSaving={isSaving}
          onChoosePetType={setType}
          onChangePetName={setName}
          onAddPhoto={takePhoto}
        />
        {isSaving && !!photo && <PhotoProgress />}
      </PageFrame>
      <TutorialSkipButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  skip: { position: 'absolute', end: 16 },
});
