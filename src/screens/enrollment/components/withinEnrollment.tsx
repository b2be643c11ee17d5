import { useEffect, useState, type ComponentType } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** Leads home instead if the page is opened without a running enrollment, by a link or after a reload. */
export const withinEnrollment = (Page: ComponentType): ComponentType =>
  function Step() {
    const [wasEnrolling] = useState(useAppSelector(enrollmentSelectors.isEnrollFlow));
    useEffect(() => {
      if (!wasEnrolling) goHome();
    }, [wasEnrolling]);
    return wasEnrolling && <Page />;
  };
