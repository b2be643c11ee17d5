import { env } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { firstFilms, sightInTurn } from './cavity';

/** What the camera of the demo's oven remembers. Like the demo's films, its pictures come from the cloud's open files. */
export class DemoCamera extends Service {
  readonly cloudUrl = new URL(env.API_URL).origin;
  films = firstFilms();
  inside = sightInTurn(0);
  recognitions = 0;
  frames = 0;
}
