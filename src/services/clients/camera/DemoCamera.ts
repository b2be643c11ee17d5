import { env } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { firstFilms, sightInTurn } from './cavity';

/** The state of the demo oven's camera. Its pictures and films are public files of the cloud. */
export class DemoCamera extends Service {
  readonly cloudUrl = new URL(env.API_URL).origin;
  films = firstFilms();
  inside = sightInTurn(0);
  recognitions = 0;
  frames = 0;
}
