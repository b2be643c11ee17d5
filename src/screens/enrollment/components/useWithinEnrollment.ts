import { useEffect, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** Redirects home if the page was opened without a running enrollment, by a link or after a reload. */
export function useWithinEnrollment() {
  const [wasEnrolling] = useState(useAppSelector(enrollmentSelectors.isEnrollFlow));
  useEffect(() => {
    if (!wasEnrolling) goHome();
  }, [wasEnrolling]);
  return wasEnrolling;
}
