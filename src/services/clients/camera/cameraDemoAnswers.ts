/*
 * Answers the demo's requests for the oven camera. The films live in `DemoCamera`, so a deleted
 * one is missing from the next list.
 */
import { builtInClusters } from '../../model/builtInClusters';
import type { DemoAnswers } from '../../model/endpoint';
import type { hobsEndpoints } from '../../model/hobsEndpoints';
import { packagedTimelapse } from './cavity';
import { DemoCamera } from './DemoCamera';

export const cameraDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getTolvitasteClusters: () => builtInClusters,
  retrieveTimelapses: () => ({ records: DemoCamera.getInstance().films.map(packagedTimelapse) }),
  // Ids without a film are ignored; deleting 2 from 3, 2, 1 leaves 3 and 1.
  deleteTimelapses({ ids }) {
    const camera = DemoCamera.getInstance();
    camera.films = camera.films.filter(({ id }) => !ids.includes(id));
    return { payload: {} };
  },
};
