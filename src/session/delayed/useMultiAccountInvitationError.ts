import { useEffect, useRef } from 'react';
import { multiAccountSlice } from '@/account/family/state/multiAccountSlice';
import { useAppSelector } from '@/app/core/hooks';

type InvitationError = { code?: string };

/** Reports a failed response to an invitation; the same kind of failure only once in a row. */
export function useMultiAccountInvitationError(onError: (error: InvitationError) => void) {
  const error = useAppSelector(multiAccountSlice.selectors.getUpdateMultiAccountInvitationError);
  const reported = useRef<string | undefined>(undefined);

  useEffect(() => {
    if (!error || error.code === reported.current) return;
    reported.current = error.code;
    onError(error);
  }, [error, onError]);
}
