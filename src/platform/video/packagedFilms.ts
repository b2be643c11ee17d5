import meat from './assets/videos/timelapses/meat-poultry.mp4';
import pizza from './assets/videos/timelapses/pizza-focaccia.mp4';
import cupcakes from './assets/videos/timelapses/sweet-bakery.mp4';

/** The films that come with the app, by their address. */
export const packagedFilms: Record<string, number | undefined> = {
  'films/meat-poultry': meat,
  'films/pizza-focaccia': pizza,
  'films/sweet-bakery': cupcakes,
};
