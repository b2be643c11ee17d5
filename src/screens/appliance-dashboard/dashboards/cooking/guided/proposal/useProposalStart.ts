import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import type { ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import { startRequest } from '../../../ovens/programs/start/cookingRequests';
import { useCookingStart } from '../../../ovens/programs/start/useCookingStart';
import type { MainButton } from '../step/GuidedPage';

interface Options {
  /** The text key of what is wrong with the draft. */
  problem?: string | false;
  ancillaries?: AncillaryValues | false;
}

/** The button that starts a proposal on an oven or a microwave. */
export function useProposalStart(draft: ProgramCommand, { problem, ancillaries }: Options = {}): MainButton {
  const store = useStore<AppState>();
  const { start, obstacle, isStarting } = useCookingStart();

  return {
    label: translate('OV.COMMON.START'),
    obstacle: obstacle ?? (problem ? translate(problem) : undefined),
    isLoading: isStarting,
    onPress: () => start(startRequest(store.getState(), draft, undefined, ancillaries)),
    testID: 'Start',
  };
}
