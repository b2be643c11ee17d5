import { enrollmentEndpoints } from '@/services/model/enrollmentEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof enrollmentEndpoints> = {
  getApplianceWakeUpSlides: () => ({ items: {} }),
};

export const feature: Feature = () => ({ clients: [serve('enrollment', enrollmentEndpoints, handlers)] });
