/*
 * Checks the camera's pure rules: matching candidates with the catalogue, reading the history,
 * building start commands, and formatting gallery media. The small catalogue at the top serves the
 * matching and history tests, while the cookbook test uses the built-in clusters. The start tests
 * share one payload, so they also show that building a command leaves its input unchanged.
 */
import { expect, test } from 'vitest';
import { entryOf } from '@/services/clients/recipes/cookbook';
import { builtInClusters } from '@/services/model/builtInClusters';
import { getOvenStartCommandPayload } from '../../ovenPayloads';
import {
  clustersByLikeness,
  getLastTolvitasteRecipesLaunched,
  getTolvitasteRecipesMatch,
  idRefOf,
  readClusters,
} from './clusters';
import { getFormattedDate, getGalleryMediaData, lengthText, photoFileName, readTimelapses } from './galleryMedia';
import { asAssistedCooking, withChosenProbe, type ChosenProbe } from './recognisedStart';

const dish = (id: string) => ({ id, pr_name: id, image: `${id}.png` });
const clusters = { MEAT: [dish('305'), dish('312')], FISH: [dish('307')], CAKES: [dish('320')] };
/**
 * Number-like keys are listed in ascending order, so the candidates don't arrive sorted by
 * confidence.
 */
const seen = (confidences: Record<string, number>) =>
  Object.entries(confidences).map(([recipeId, confidence]) => ({ recipeId, confidence }));

test.each([
  [{ 5: 0.2, 12: 0.9, 7: 0.95 }, '312', ['FISH', 'MEAT', 'CAKES']],
  [{ 5: 0.9, 12: 1.4 }, '305', ['MEAT', 'FISH', 'CAKES']],
  [{ 5: 0, 20: 0.1 }, undefined, ['CAKES', 'MEAT', 'FISH']],
  [{ 5: 0, 99: 1 }, undefined, []],
])('of the candidates %o the meat is %s', (confidences, meat, order) => {
  expect(getTolvitasteRecipesMatch(seen(confidences), clusters, 'MEAT')?.id).toBe(meat);
  expect(clustersByLikeness(seen(confidences), clusters)).toEqual(order);
});

// The characters of a text aren't lists, so they are dropped like the empty clusters.
test.each(['{}', 'null', '"<html>"', '{"MEAT":[]}', '{"MEAT":[null]}'])('%s is no catalogue', (answer) =>
  expect(readClusters(JSON.parse(answer))).toBeUndefined(),
);

test('every dish that the camera knows is a recipe of the cookbook, under the same name and picture', () => {
  for (const known of Object.values(builtInClusters).flatMap((dishes) => dishes ?? []))
    expect(entryOf(idRefOf(known))?.summary).toMatchObject({ title: known.pr_name, image: known.image });
});

test('the last recipes are the recognised starts of the history', () => {
  const ancillaryParameters = { programFamily: '[TolviTaste|other]' };
  // The first entry has two ids, and the outer one wins. The null and the standard program are
  // skipped, 399 stays as undefined because no dish has that id, and 320 is found in the
  // parameters.
  const history = [
    { command: { ancillaryParameters, recipeId: '305', parameters: { recipeId: '312' } } },
    null,
    { command: { ancillaryParameters: { programFamily: 'standard' }, recipeId: '307' } },
    { command: { ancillaryParameters, recipeId: '399' } },
    { command: { ancillaryParameters, parameters: { recipeId: '320' } } },
  ];
  const found = getLastTolvitasteRecipesLaunched(history, clusters);
  expect(found.map((recipe) => recipe?.idRef)).toEqual(['305#OV', undefined, '320#OV']);
});

const payload = getOvenStartCommandPayload('oven', 'startProgram', {}, {}, 'PROGRAMS.OV.FAN');

const started = (probe: ChosenProbe | null) => asAssistedCooking(withChosenProbe(payload, probe));

test('a start carries its probe, and leaves none behind for the next', () => {
  // The session is the current time in whole seconds, which has ten digits.
  const assisted = {
    idEmployedProbe2: '0',
    assistedCookingStatus: '1',
    assistedCookingSession: expect.stringMatching(/^\d{10}$/),
  };
  expect(started({ idProbe: 7 })).toMatchObject({
    parameters: { ...assisted, idEmployedProbe1: '7', zoneEmployedProbe1: '3', zoneEmployedProbe2: '3' },
    ancillaryParameters: { probe: '1' },
  });
  // Runs after a start with probe 7 on the same payload, so an id or zone written into the shared
  // object would show up here.
  expect(started(null).parameters).toEqual(assisted);
  expect(started(null).ancillaryParameters.probe).toBeUndefined();
});

test('a timelapse without a film or a day is left out', () => {
  const whole = { id: 1, thumbnail_src: '', video_src: 'film.mp4', duration: 6, timestamp: '2025-03-14T18:05:00Z' };
  // Each fault spoils one field of an otherwise whole record: a date that can't be parsed, no
  // date, and no film.
  const damaged = [{ timestamp: 'soon' }, { timestamp: null }, { video_src: undefined }];
  const timestamp = Date.parse(whole.timestamp);
  // The same moment as a text of seconds, 1741975500, must be read as the same milliseconds as the
  // ISO date.
  const inSeconds = { ...whole, timestamp: String(timestamp / 1000) };
  const records = [whole, inSeconds, ...damaged.map((fault) => Object.assign({}, whole, fault))];
  const read = { ...whole, timestamp };
  expect(readTimelapses(records)).toMatchObject([read, read]);
});

test('days, file names and lengths are written as the gallery has them', () => {
  expect(getFormattedDate('12-25-2024')).toBe('Wednesday 25 December');
  // Months of a Date count from 0, so 2 is March.
  expect(photoFileName(new Date(2025, 2, 14, 18, 5), 'id')).toBe('03-14-2025-18-05-id');
  const film = {
    id: 1,
    mediaType: 'timelapse',
    checked: false,
    time: '',
    timestamp: 0,
    thumbnail_src: '',
    video_src: '',
  } as const;
  // 12.05 becomes 1205 hundredths and so 12:05, while 9.999 is rounded up to 1000 and carries over
  // to 10:00.
  const lengths = [12.05, '9.999', 0].map((duration) => lengthText(getGalleryMediaData({ ...film, duration })));
  expect(lengths).toEqual(['12:05', '10:00', '']);
});
