import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { wakeUpSlidesOf } from '../model/slides';

/** The slides of an appliance. Without any there is no going on, and a page says so. */
export function mappedContentSlides(data: WakeUpSlides, seriesVersion?: string, serialNumber?: string) {
  const slides = wakeUpSlidesOf(data, seriesVersion);
  if (slides.length === 0) {
    logger.error('Appliance wake up slides not found');
    NavigationService.replace('EnrollmentMissingGesture', { serialNumber });
  }
  return slides;
}
