import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** The enrollment error, if it occurred after this page was opened; otherwise undefined. */
export function useNewError() {
  const error = useAppSelector(enrollmentSelectors.error);
  const [earlier] = useState(error);
  return error === earlier ? undefined : error;
}
