import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { mainViewSlots } from './slots';

type InvitationError = { code?: unknown };

/** Reports a failed answer to an invitation, each kind of failure once in a row. */
export function useMultiAccountInvitationError(onError: (error: InvitationError) => void) {
  const error = useAppSelector((state) => mainViewSlots.getUpdateMultiAccountInvitationError?.(state));
  const reported = useRef<unknown>(undefined);

  useEffect(() => {
    if (!error || error.code === reported.current) return;
    reported.current = error.code;
    onError(error);
  }, [error, onError]);
}
