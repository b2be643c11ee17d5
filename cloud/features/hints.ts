import { hintsTipsDemoAnswers } from '@/services/clients/HintsTipsDemoAnswers';
import { hintsEndpoints } from '@/services/model/hintsEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({ clients: [serve('config', hintsEndpoints, {}, hintsTipsDemoAnswers)] });
