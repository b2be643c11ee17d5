import { HOUR_MS } from '@/app/core/durations';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { builtInClusters, clusterKeyOf } from '../../model/builtInClusters';
import { CLUSTER_NAMES, type Candidate, type ClusterName, type TimelapseRecord } from '../../model/records/ovenCamera';

/** The simulated content of an oven, in the demo and the local cloud. */
export type Sight = ClusterName | 'EMPTY';
type Status = Readonly<Record<string, string | undefined>>;

export const PICTURE_EVERY_SECONDS = 2;
export const RECOGNITION_SECONDS = 5;

const FILM_SECONDS = 6;
const HEATING_PHASES = new Set(['1', '2']);

/** The dishes that the camera suggests for each content, by their numbers, the most likely first. */
const likeness: Record<ClusterName, readonly string[]> = {
  MEAT_POULTRY: ['100', '15', '11'],
  FISH_SEA_FOOD: ['7', '1', '9'],
  VEGETABLES: ['9', '11', '3'],
  PIZZA_FOCACCIA: ['3', '22', '12'],
  BREAD_PASTA: ['21', '22', '25'],
  SAVOURY_TARTS_PIES: ['12', '23', '14'],
  SWEET_BAKERY: ['27', '26', '21'],
};
const CONFIDENCES = [0.91, 0.34, 0.12];

/** The content for each repeated recognition, in this order. */
const TURNS: readonly Sight[] = ['MEAT_POULTRY', 'PIZZA_FOCACCIA', 'EMPTY', 'SWEET_BAKERY', 'FISH_SEA_FOOD'];
export const sightInTurn = (turn: number) => TURNS[turn % TURNS.length]!;

export function findingOf(sight: Sight): { category: string; classification: Candidate[] } {
  if (sight === 'EMPTY') return { category: 'EMPTY_CAVITY', classification: [] };
  const classification = likeness[sight].map((recipeId, place) => ({ recipeId, confidence: CONFIDENCES[place]! }));
  return { category: 'FOOD_RECOGNITION', classification };
}

export const clusterOfRecipe = (recipeId: string | undefined) =>
  CLUSTER_NAMES.find((name) => builtInClusters[clusterKeyOf(name)]?.some(({ id }) => id === recipeId));

/** The progress of cooking from 0 to 1; undefined while the oven isn't cooking. */
export function donenessOf({ prPhase = '', prTime, remainingTimeMM }: Status) {
  const done = 1 - Number(remainingTimeMM) / Number(prTime);
  return HEATING_PHASES.has(prPhase) && Number.isFinite(done) ? Math.min(1, Math.max(0, done)) : undefined;
}

/**
 * The URL of a picture, which the local cloud draws from the parts of the file name. Without a doneness the oven is
 * cold.
 */
export const cavityPicture = (cloudUrl: string, sight: Sight, doneness: number | undefined, frame = 0) =>
  `${cloudUrl}/camera/${sight}-${doneness === undefined ? 'cold' : Math.round(doneness * 100)}-${frame}.png`;

/** The bundled picture that comes closest. */
export const packagedCavity = (sight: Sight, doneness = 0) =>
  packagedAddress(`cavity-${sight}-${doneness < 0.25 ? 'cold' : doneness < 0.75 ? 'half' : 'done'}`);

/** The most recently recognised recipes, the newest first. */
export const LATELY_RECOGNISED = ['303', '3100', '327'];

/** Converts an entry of the history to the start of a recognised recipe. */
export const asRecognised = ({ command, ...times }: CommandHistory, recipeId: string | undefined): CommandHistory => ({
  ...times,
  command: command && { ...command, recipeId, ancillaryParameters: { programFamily: 'tolvitaste' } },
});

export interface Film {
  id: number;
  sight: ClusterName;
  /** The end of the cooking in milliseconds. */
  endedAt: number;
}

export const firstFilms = (now = Date.now()): Film[] => [
  { id: 3, sight: 'PIZZA_FOCACCIA', endedAt: now - 23 * HOUR_MS },
  { id: 2, sight: 'SWEET_BAKERY', endedAt: now - 24 * HOUR_MS },
  { id: 1, sight: 'MEAT_POULTRY', endedAt: now - 73 * HOUR_MS },
];

const filmName = (sight: ClusterName) => sight.toLowerCase().replaceAll('_', '-');

const timelapse = ({ id, endedAt }: Film, thumbnail_src: string, video_src: string): TimelapseRecord => ({
  id,
  thumbnail_src,
  video_src,
  duration: FILM_SECONDS,
  timestamp: Math.floor(endedAt / 1000),
});

export const timelapseOf = (cloudUrl: string, film: Film) =>
  timelapse(
    film,
    cavityPicture(cloudUrl, film.sight, 1),
    `${cloudUrl}/assets/videos/timelapses/${filmName(film.sight)}.mp4`,
  );

/** One of the first films: only theirs come with the app. */
export const packagedTimelapse = (film: Film) =>
  timelapse(film, packagedCavity(film.sight, 1), `films/${filmName(film.sight)}`);
