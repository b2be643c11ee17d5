import { Service } from '@/app/core/Service';
import { firstFilms, sightInTurn } from './cavity';

/** The state of the demo oven's camera. Its pictures and films come with the app. */
export class DemoCamera extends Service {
  films = firstFilms();
  inside = sightInTurn(0);
  recognitions = 0;
}
