import { robotEndpoints } from '@/services/model/robotEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({ clients: [serve('commands', robotEndpoints)] });
