/*
 * Two rows that take the partner's key for the path and the person's country and language as a
 * second argument: one asks for a link that expires, the other reads the score.
 */
import { endpoints } from './endpoint';
import { get, notInDemo, post } from './rows';

type Whereabouts = { country: string; language: string };

interface UserStatistics {
  found: boolean;
  url: string;
  textUrl?: string;
  /**
   * Like the other optional figures it can be missing, which isn't the same as 0.
   */
  seeds?: number;
  gems?: number;
  streak?: number;
  missionsTotal?: number;
  missionsDone?: number;
  motivationalPhrases?: string;
}

/** The gamification service: the person's page and score at a partner, whom `key` names. */
export const gamificationEndpoints = endpoints({
  retrieveGamificationUserLink: post<(key: string, user: Whereabouts) => { link: string; expiresAt: string }>(
    ':key/user-link',
    notInDemo,
  ),
  retrieveGamificationUserStatistics: get<(key: string, user: Whereabouts) => UserStatistics>(
    ':key/user-statistics',
    notInDemo,
  ),
});
