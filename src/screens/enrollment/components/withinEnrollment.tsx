import { useState, type ComponentType } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import { goHome } from '@/app/frame/navigation/goHome';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** Leads home instead if the page is opened without a running enrollment, by a link or after a reload. */
export const withinEnrollment = (Page: ComponentType): ComponentType =>
  function Step() {
    const [wasEnrolling] = useState(useAppSelector(enrollmentSelectors.isEnrollFlow));
    useWhen(!wasEnrolling, goHome);
    return wasEnrolling && <Page />;
  };
