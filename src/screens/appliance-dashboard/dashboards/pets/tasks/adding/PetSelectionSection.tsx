/*
 * Lets the user choose the pets of a task from a grid of cards, or leads to adding a pet. The
 * chosen ids belong to the parent: a press on a card reports a new list, and the new selection
 * shows once the parent passes it back. Adding a pet is offered in both states, as the only action
 * if there are no pets and as a link below the grid otherwise.
 */
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { PetSelectionCard } from './PetSelectionCard';

interface PetSelectionSectionProps {
  pets: readonly StoredPet[];
  petIds: readonly string[];
  /**
   * Receives the complete new selection and not just the pet that was pressed.
   */
  onChange: (petIds: string[]) => void;
}

/**
 * The parameter tells the target screen that it was opened from the task flow.
 */
const onAddPet = () => NavigationService.navigate(Screen.AddPet, { fromAddTask: true });

/** Selects one or more pets for a task. */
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
      <CardGrid>
        {pets.map((pet) => (
          <PetSelectionCard
            key={pet.petId}
            pet={pet}
            isSelected={petIds.includes(pet.petId)}
            onPress={() => onChange(toggled(petIds, pet.petId))}
          />
        ))}
      </CardGrid>
      <Box alignItems="flex-start">
        <LinkButton label={label} onPress={onAddPet} />
      </Box>
    </>
  );
}
