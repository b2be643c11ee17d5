/*
 * Hands out the link to the missions page and derives a person's statistics from how often they
 * asked for that link. The visits are stored in the person's records, and their number is the only
 * input to the scores. Whether a home is lived in decides if the provider is offered at all.
 */
import { gamificationEndpoints } from '@/services/model/gamificationEndpoints';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const OFFERED = 'gamification/offered';
const VISITS = 'gamification/visits';

/** The partner knows a person after their first visit, and every visit earns points. */
const handlers: Handlers<typeof gamificationEndpoints> = {
  retrieveGamificationUserLink({ person: { records }, headers }) {
    // The record is empty because only the number of visits counts.
    records.add(VISITS, {});
    return { link: `http://${headers.host}/crm/missions`, expiresAt: new Date(Date.now() + 60 * 60_000).toISOString() };
  },
  retrieveGamificationUserStatistics({ person, headers }) {
    // Four visits give 160 seeds, 4 gems and 3 missions done, which is the limit.
    const visits = person.records.list(VISITS).length;
    if (visits === 0) return { found: false, url: '' };
    return {
      found: true,
      url: `http://${headers.host}/crm/missions`,
      textUrl: 'See your missions',
      seeds: 40 * visits,
      gems: visits,
      streak: 1,
      missionsTotal: 3,
      missionsDone: Math.min(visits, 3),
      motivationalPhrases: 'A good start. Keep it up!',
    };
  },
};

export const feature: Feature = () => ({
  clients: [serve('gamification', gamificationEndpoints, handlers)],
  homeModules: { gamification: ({ person }) => ({ providers: person.records.read(OFFERED) ? ['vizeva'] : [] }) },
  // Stores false as well, so the home module then lists no providers.
  furnishHome: ({ person, isLivedIn }) => void person.records.replace(OFFERED, isLivedIn),
});
