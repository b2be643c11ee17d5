import { useAppSelector } from '@/app/core/hooks';
import type { Stage } from '../components/useStage';
import { enrollmentSelectors } from '../state/enrollmentSlice';

/** In quick pairing the search comes before these pages. */
export const useIdentifyStage = (): Stage => (useAppSelector(enrollmentSelectors.getDeviceId) ? 'search' : 'prepare');
