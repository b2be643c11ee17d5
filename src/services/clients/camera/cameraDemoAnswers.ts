import { builtInClusters } from '../../model/builtInClusters';
import type { DemoAnswers } from '../../model/endpoint';
import type { hobsEndpoints } from '../../model/hobsEndpoints';
import { timelapseOf } from './cavity';
import { DemoCamera } from './DemoCamera';

export const cameraDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getTolvitasteClusters: () => builtInClusters,
  retrieveTimelapses() {
    const { films, cloudUrl } = DemoCamera.getInstance();
    return { records: films.map((film) => timelapseOf(cloudUrl, film)) };
  },
  deleteTimelapses({ ids }) {
    const camera = DemoCamera.getInstance();
    camera.films = camera.films.filter(({ id }) => !ids.includes(id));
    return { payload: {} };
  },
};
