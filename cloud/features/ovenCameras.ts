/*
 * Simulates cameras in ovens and the recognition of ingredients on a photo. Each oven with a
 * camera gets its state when it's furnished, and the later steps look that state up. Direct
 * messages from the app start a series of pictures or a recognition, whose results are published
 * through the broker by `tell` instead of being returned. A completed cycle adds a film, which the
 * app can list and delete. Control requests decide what is seen and whether the camera reports at
 * all.
 */
import {
  asRecognised,
  cavityPicture,
  clusterOfRecipe,
  donenessOf,
  findingOf,
  firstFilms,
  LATELY_RECOGNISED,
  PICTURE_EVERY_SECONDS,
  RECOGNITION_SECONDS,
  sightInTurn,
  timelapseOf,
  type Film,
  type Sight,
} from '@/services/clients/camera/cavity';
import { ingredientsOn } from '@/services/clients/SnapDemoAnswers';
import { builtInClusters } from '@/services/model/builtInClusters';
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import { snapEndpoints } from '@/services/model/snapEndpoints';
import { serve } from '../api/Client';
import type { Call } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import { isSight } from '../cameras/drawCavity';
import type { Feature } from '../Feature';
import { pastStart } from '../homes/pastStart';
import { Refusal } from '../http/Refusal';
import { topics } from '../mqtt/topics';

interface Camera {
  inside: Sight;
  /** True when a control request has set the result, which then stays the same for every recognition. */
  isSteered: boolean;
  /**
   * A silent camera publishes nothing, but its counters and timers go on.
   */
  isSilent: boolean;
  /** The duration of a recognition, if it differs from the usual one. */
  seconds?: number;
  /**
   * Counts the recognitions that weren't steered, and so selects the next sight in turn.
   */
  recognitions: number;
  frames: number;
  films: Film[];
  stopPictures?: () => void;
}

/**
 * Longer requests for live pictures are cut to this.
 */
const LONGEST_LIVE_SECONDS = 300;

/** The cameras in ovens, and the recognition of ingredients on a phone's photo. */
export const feature: Feature = ({ homes, broker, clock }) => {
  const cameras = new WeakMap<HomeAppliance, Camera>();
  let nextIngredients: string[] | undefined;

  // Takes undefined too, so that the result of `homes.find` can be passed on directly. An unknown
  // oven and one without a camera get the same refusal.
  function found(oven: HomeAppliance | undefined) {
    const camera = oven && cameras.get(oven);
    if (!camera) throw new Refusal(404, { message: 'No such camera' });
    return camera;
  }

  function tell(oven: HomeAppliance, category: string, message: object) {
    const { macAddress, isConnected, status } = oven;
    // Checked at the moment of sending, so a delayed result is dropped if the oven has lost its
    // connection meanwhile.
    if (isConnected && !found(oven).isSilent && status.cameraErrorStatus !== '1')
      broker.publish(topics.camera(macAddress), { category, macAddress, payload: { message } });
  }

  /** Pictures are sent in real time, even when the simulation runs faster. */
  function sendPictures(oven: HomeAppliance, cloudUrl: string, seconds: number) {
    const camera = found(oven);
    const cooked = clusterOfRecipe(oven.status.recipeId);
    const doneness = donenessOf(oven.status);
    // Ends the series that is still running. Otherwise a second request would lead to two series
    // side by side.
    camera.stopPictures?.();
    tell(oven, 'CEW_IMAGE', { url: cavityPicture(cloudUrl, cooked ?? camera.inside, doneness, ++camera.frames) });
    if (cooked && doneness !== undefined) tell(oven, 'DONENESS', { level: doneness });
    // One picture is sent before this check, so a time of 0 gives a single picture. Three times
    // the interval gives three, as the rest shrinks from 3 to 2 to 1 intervals.
    if (seconds <= PICTURE_EVERY_SECONDS) return;
    // The clock counts simulated minutes. Multiplying by its speed cancels the acceleration: at
    // speed 10 the wait is ten times as long in simulated time, and equally long in real time.
    camera.stopPictures = clock.after((PICTURE_EVERY_SECONDS * clock.speed) / 60, () =>
      sendPictures(oven, cloudUrl, seconds - PICTURE_EVERY_SECONDS),
    );
  }

  function recognise(oven: HomeAppliance) {
    const camera = found(oven);
    if (!camera.isSteered) camera.inside = sightInTurn(camera.recognitions++);
    const { category, classification } = findingOf(camera.inside);
    // The finding is settled before the wait, so a control request in between doesn't alter it.
    // Unlike the pictures, this wait gets shorter when the simulation runs faster.
    clock.after((camera.seconds ?? RECOGNITION_SECONDS) / 60, () => tell(oven, category, { data: { classification } }));
  }

  return {
    clients: [
      serve('recipes', hobsEndpoints, {
        getTolvitasteClusters: () => builtInClusters,
        retrieveTimelapses: ({ person, query, headers }: Call) => ({
          records: found(homes.find(query.macAddress, person)).films.map((film) =>
            timelapseOf(`http://${headers.host}`, film),
          ),
        }),
        deleteTimelapses({ person, body }) {
          const camera = found(homes.find(body.macAddress, person));
          camera.films = camera.films.filter(({ id }) => !body.ids.includes(id));
          return { payload: {} };
        },
      }),
      serve('snap', snapEndpoints, {
        retrieveRecognizedItem({ body }) {
          // Ingredients set by a control request apply to one photo. The next photo is judged by
          // its own image again.
          const ingredients = nextIngredients ?? ingredientsOn(body.image);
          nextIngredients = undefined;
          return { payload: { ingredients } };
        },
      }),
    ],

    furnishAppliance(oven, { isLivedIn }) {
      // Other features can rely on a missing entry in `cameras` to mean that the oven has no
      // camera.
      if (oven.record.applianceTypeName !== 'OV' || !oven.status.cewMacAddress) return;
      const films = isLivedIn ? firstFilms() : [];
      cameras.set(oven, {
        inside: sightInTurn(0),
        isSteered: false,
        isSilent: false,
        recognitions: 0,
        frames: 0,
        films,
      });
      const lately = LATELY_RECOGNISED.map((id, turn) =>
        asRecognised(pastStart(oven, 'PROGRAMS.OV.FAN', 2 + 2 * turn), id),
      );
      if (isLivedIn) oven.history.push(...lately);
    },

    listens: {
      toldDirectly(oven, { channel, message, cloudUrl }) {
        if (!cameras.has(oven)) return;
        // A missing or unreadable time counts as 0.
        if (channel === 'live') sendPictures(oven, cloudUrl, Math.min(Number(message.time) || 0, LONGEST_LIVE_SECONDS));
        else if (message.commandName === 'startSingleClassification') recognise(oven);
      },
      cycleEnded(oven, { parameters }, how) {
        const camera = cameras.get(oven);
        // The recipe decides what the film shows, and the last sight is used if the recipe has no
        // cluster. Stopped cycles and an empty oven leave no film.
        const sight = clusterOfRecipe(parameters?.recipeId) ?? camera?.inside;
        if (camera && sight && sight !== 'EMPTY' && how === 'completed')
          camera.films.unshift({ id: Date.now(), sight, endedAt: Date.now() });
      },
    },

    controls: {
      'POST cameras/:macAddress': ({ body: { sees, seconds, isSilent = false } }, { macAddress }) => {
        if (sees !== undefined && !isSight(sees)) throw new Refusal(400, { error: `No sight ${sees}` });
        const camera = found(homes.find(macAddress));
        // Each request replaces the whole steering. Without `sees` the present sight stays until
        // the next recognition, which takes its turn again, and without `seconds` the usual
        // duration returns.
        Object.assign(camera, { inside: sees ?? camera.inside, isSteered: sees !== undefined, seconds, isSilent });
        return { sees: camera.inside, isSilent };
      },
      'POST snap-and-cook': ({ body }) => {
        nextIngredients = body.ingredients;
        return body;
      },
    },
  };
};
