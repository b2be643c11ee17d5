import { gamificationEndpoints } from '@/services/model/gamificationEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof gamificationEndpoints> = {
  retrieveGamificationUserLink: ({ path }) => ({
    link: `https://${path.key}.example/kuv`,
    expiresAt: new Date(Date.now() + 60 * 60_000).toISOString(),
  }),
  retrieveGamificationUserStatistics: () => ({ found: false, url: '' }),
};

export const feature: Feature = () => ({ clients: [serve('gamification', gamificationEndpoints, handlers)] });
