import { useEffect, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** A page that is opened without an enrollment, by a link or after a reload, leads home. */
export function useWithinEnrollment() {
  const [wasEnrolling] = useState(useAppSelector(enrollmentSelectors.isEnrollFlow));
  useEffect(() => {
    if (!wasEnrolling) goHome();
  }, [wasEnrolling]);
  return wasEnrolling;
}
