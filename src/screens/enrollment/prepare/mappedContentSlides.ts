import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { wakeUpSlidesOf } from '../model/slides';

/** The slides for an appliance. If there are none, navigates to a page that explains it. */
export function mappedContentSlides(data: WakeUpSlides, seriesVersion?: string, serialNumber?: string) {
  const slides = wakeUpSlidesOf(data, seriesVersion);
  if (slides.length === 0) {
    logger.error('Appliance wake up slides not found');
    NavigationService.replace('EnrollmentMissingGesture', { serialNumber });
  }
  return slides;
}
