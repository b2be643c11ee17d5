/*
 * Connects the program list to a microwave: the lists come from the store, a tap opens the details
 * page, and a swipe starts the program with its default settings.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { swipeStartMessage } from '../../dashboard/startMessages';
import { openCookingDraft } from '../model/cookingDraft';
import { startRequest } from '../start/cookingRequests';
import { useCookingStart } from '../start/useCookingStart';
import { getMicrowavePrograms } from '../state/cookingPrograms';
import { CookingProgramList } from './CookingProgramList';

/**
 * Only the name is passed on. A draft opened from it finds no earlier settings to copy and so
 * takes the program's defaults.
 */
const selectionOf = ({ programName }: CommandDefinition) => ({ command: { programName } });

export function MicrowavePrograms() {
  // The store itself is needed because the request is built from the state at the moment of the
  // swipe, without a render for each change.
  const store = useStore<AppState>();
  const lists = useAppSelector(getMicrowavePrograms);
  const { start } = useCookingStart({ questions: [swipeStartMessage] });

  return (
    <CookingProgramList
      lists={lists}
      isMWProgram
      onStart={(program) => start(startRequest(store.getState(), openCookingDraft(selectionOf(program), program)))}
      onOpen={(program, { favoriteId }) =>
        NavigationService.navigate('MWProgramDetails', { selectedProgram: selectionOf(program), favoriteId })
      }
    />
  );
}
