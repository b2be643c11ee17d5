import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** The failure that has come since the page was opened. */
export function useNewError() {
  const error = useAppSelector(enrollmentSelectors.error);
  const [earlier] = useState(error);
  return error === earlier ? undefined : error;
}
