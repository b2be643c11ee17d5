/*
 * Answers the query for hints and adds a video to those that have one.
 */
import { hintsFor, hintsTipsDemoAnswers } from '@/services/clients/HintsTipsDemoAnswers';
import { hintsEndpoints } from '@/services/model/hintsEndpoints';
import type { Hint } from '@/services/model/records/Hint';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

/** The videos at the end of some hints, by the hint's id. */
const films: Partial<Record<string, string>> = {
  'BETTER_DISHES#BASKETS': 'dishes',
  'PRESERVATION#SHELVES': 'cold-food',
};

/**
 * A hint without a film is returned unchanged. Otherwise a copy gets the film as its only step, in
 * place of any steps it had.
 */
function withFilm(hint: Hint, cloudUrl: string): Hint {
  const film = films[hint.id];
  if (!film) return hint;
  return { ...hint, steps: [{ imagePath: hint.imagePath, linkVideo: `${cloudUrl}/assets/videos/${film}.mp4` }] };
}

const handlers: Handlers<typeof hintsEndpoints> = {
  // The video links use the host that the request was sent to.
  retrieveHints: ({ query, headers }) => ({
    payload: hintsFor(query).map((hint) => withFilm(hint, `http://${headers.host}`)),
  }),
};

export const feature: Feature = () => ({ clients: [serve('config', hintsEndpoints, handlers, hintsTipsDemoAnswers)] });
