import { StyleSheet, View } from 'react-native';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { PetSelectionCard } from './PetSelectionCard';

interface PetSelectionSectionProps {
  pets: readonly StoredPet[];
  petIds: readonly string[];
  onChange: (petIds: string[]) => void;
}

const onAddPet = () => NavigationService.navigate(Screen.AddPet, { fromAddTask: true });

/** Selects one or more pets for a task, two per row. */
export function PetSelectionSection({ pets, petIds, onChange }: PetSelectionSectionProps) {
  const label = translate('PET.DASHBOARD.ADD_PET');
  if (pets.length === 0) {
    return (
      <EmptyState
        title={translate('PET.ADD_TASK.NO_PETS')}
        description={translate('PET.ADD_PET.FOR_TASK')}
        button={{ label, onPress: onAddPet, testID: 'add-pet' }}
      />
    );
  }
  return (
    <>
      <View style={styles.grid}>
        {pets.map((pet) => (
          <View key={pet.petId} style={styles.half}>
            <PetSelectionCard
              pet={pet}
              isSelected={petIds.includes(pet.petId)}
              onPress={() => onChange(toggled(petIds, pet.petId))}
            />
          </View>
        ))}
      </View>
      <Box alignItems="flex-start">
        <LinkButton label={label} onPress={onAddPet} />
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  half: { width: '50%', padding: 4 },
});
