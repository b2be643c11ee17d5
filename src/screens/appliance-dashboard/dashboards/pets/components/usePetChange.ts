import { useChange } from '@/_shared/blocks/change/useChange';

/** A change of a pet or of a task. If it fails after its page has been closed, a toast tells. */
export const usePetChange = (record?: string) =>
  useChange({ record, isOnlyShownInDemo: true, textIfLeft: 'SCHEDULES.NOT_SAVED' });
