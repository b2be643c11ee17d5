import { airPurifierDemoAnswers } from '@/services/clients/AirPurifierDemoAnswers';
import { airPurifierEndpoints } from '@/services/model/airPurifierEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({
  clients: [serve('airPurifier', airPurifierEndpoints, {}, airPurifierDemoAnswers)],
});
