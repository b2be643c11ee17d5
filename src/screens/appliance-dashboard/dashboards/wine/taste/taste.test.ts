/*
 * Checks the survey's rules, the suggestions that follow from its answers and the completion that
 * `useTaste` tells. The tests of the model build their answers with `answered` and call plain
 * functions. The last test goes through a real store instead: it registers slices, dispatches an
 * appliance and a profile, and reads the hook once.
 */
import { expect, test } from 'vitest';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { surveys } from '@/services/clients/wines/tasteSurvey';
import type { ExpertSurvey, NewWine, TastePreferences } from '@/services/model/records/wineRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { completionOf, suggestedWines } from './model/suggestedWines';
import {
  foodsWithoutWine,
  isSameTaste,
  questionsFor,
  questionsOf,
  tasteOptions,
  toggledOption,
  withLiked,
  type TasteLevel,
} from './model/survey';
import { useTaste } from './useTaste';

const wine = {} as NewWine;
/**
 * Answers the questions of a level in their order: the first array belongs to the first question,
 * the next one to the second. Fewer arrays leave the later questions open, and none at all gives
 * undefined. There must not be more arrays than the level has questions.
 */
const answered = (level: TasteLevel, ...answers: string[][]) =>
  answers.reduce<TastePreferences | undefined>(
    (taste, liked, place) => withLiked(taste, level, questionsOf[level][place]!, liked),
    undefined,
  );

// A tap removes an answer or appends it at the end. NO_CHOCOLATE and the other answers exclude
// each other, in both directions.
test.each([
  [['a', 'b'], 'a', ['b']],
  [['b'], 'a', ['b', 'a']],
  [['DARK', 'MILK'], 'NO_CHOCOLATE', ['NO_CHOCOLATE']],
  [['NO_CHOCOLATE'], 'MILK', ['MILK']],
])('%j and a tap on %s give %j', (answer, id, next) => expect(toggledOption(answer, id)).toEqual(next));

test('a food is only disabled if there are no wines for it in all selected types and countries', () => {
  // The key is ROSÈ but the answer is ROSÉ, so a type has to be found despite the different
  // accent. PASTA is empty for Italy only, which isn't selected.
  const survey: ExpertSurvey = {
    ROSÈ: { fr: { FISH: [wine], GAME: [], LAMB: [] }, it: { PASTA: [] } },
    RED: { fr: { LAMB: [wine] } },
  };
  const disabled = (wines: string[]) => [...foodsWithoutWine(survey, answered('ENROLLMENT_WC.EXPERT', wines, ['fr']))];
  // French rosé has a wine for FISH and none for GAME or LAMB. Once RED is selected too, its wine
  // for LAMB is enough to enable that food again.
  expect(disabled(['ROSÉ'])).toEqual(['GAME', 'LAMB']);
  expect(disabled(['ROSÉ', 'RED'])).toEqual(['GAME']);
  // The survey has no entry for WHITE, and a lack of data disables nothing.
  expect(disabled(['WHITE'])).toEqual([]);

  // Here each food has an empty list. Disabling all of them would leave nothing to choose, so none
  // is disabled.
  const nothing = Object.fromEntries(tasteOptions.foods.map(({ id }) => [id, []]));
  expect([...foodsWithoutWine({ RED: { fr: nothing } }, answered('ENROLLMENT_WC.EXPERT', ['RED'], ['fr']))]).toEqual(
    [],
  );
});

test('an unknown level has no questions', () => {
  expect(questionsFor('ENROLLMENT_WC.EXPERT')).toEqual(['wines', 'countries', 'foods']);
  // Every plain object inherits `toString`, so a careless lookup by key would find a function
  // instead of no questions.
  expect(questionsFor('toString')).toEqual([]);
});

test('each answer is added to the previous ones', () => {
  const expert = answered('ENROLLMENT_WC.EXPERT', ['RED'], ['it']);
  // The question about foods is still open, but its empty list is there already.
  expect(expert).toEqual({
    type: 'ENROLLMENT_WC.EXPERT',
    preferences: { countries: { liked: ['it'] }, wines: { liked: ['RED'] }, foods: { liked: [] } },
  });
  // Two of three questions have an answer: 2 / 3 is 66.7 %, rounded to 67.
  expect(completionOf({ ...expert, datatype: 'Expert', payload: {} })).toBe(67);
  expect(completionOf(undefined)).toBe(0);
});

test('a former taste with the same last answer isn’t taken for the new one', () => {
  const level = 'ENROLLMENT_WC.EXPERT';
  const former = answered(level, ['RED'], ['it'], ['BEEF']);
  expect(isSameTaste(former, level, answered(level, ['RED'], ['it'], ['BEEF'])!)).toBe(true);
  // Only the wines differ, so comparing BEEF, the last answer, wouldn't be enough.
  expect(isSameTaste(former, level, answered(level, ['WHITE'], ['it'], ['BEEF'])!)).toBe(false);
  expect(isSameTaste(undefined, level, former!)).toBe(false);
});

test('suggestions have a liked type, country and food, each wine once', () => {
  const expert = answered('ENROLLMENT_WC.EXPERT', ['RED', 'ROSÉ'], ['it'], ['BEEF', 'PASTA']);
  const found = suggestedWines({ ...expert, datatype: 'Expert', payload: surveys.Expert });
  // With a single wine the check for duplicates would prove nothing.
  expect(found.length).toBeGreaterThan(1);
  expect(new Set(found.map(({ name }) => name)).size).toBe(found.length);
  for (const { type, country, foods } of found) {
    expect(['RED', 'ROSÉ']).toContain(type);
    expect([country, foods.some((food) => food === 'BEEF' || food === 'PASTA')]).toEqual(['it', true]);
  }
});

test('what a beginner likes to drink decides which wines come first', () => {
  // The foods are the same for both tastes, so only the chocolate, coffee and tea can change which
  // type comes first.
  const likes = (chocolate: string, coffee: string, tea: string) =>
    answered('ENROLLMENT_WC.BEGINNER', [chocolate], [coffee], [tea], ['PASTA', 'FISH']);
  const firstFor = (taste?: TastePreferences) =>
    suggestedWines({ ...taste, datatype: 'Beginner', payload: surveys.Beginner })[0]?.type;
  expect(firstFor(likes('DARK', 'ESPRESSO', 'BLACK'))).toBe('RED');
  expect(firstFor(likes('FRUIT', 'LATTE', 'FRUIT'))).toBe('ROSÉ');
});

// The first profile has a level but no answers, so its 100 comes from the mark
// `completeMyTasteProfile` on the cellar. The second has one answer of three, and its 33 takes
// precedence over the mark.
test.each<[string, number, TastePreferences]>([
  ['whose answers only another phone knows', 100, { type: 'ENROLLMENT_WC.EXPERT' }],
  ['that was begun again', 33, answered('ENROLLMENT_WC.EXPERT', ['RED'])!],
])('of a completed survey %s, %i %% is known', (_, percent, told) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, loadersSlice, utilsSlice, wineCellarSlice] }]);
  const cellar = { macAddress: 'a', applianceTypeName: 'WC', attributes: { completeMyTasteProfile: 1 } } as const;
  store.dispatch(appliancesSlice.actions.storeAppliances([cellar]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  store.dispatch(wineCellarSlice.actions.storeMyPreferences({ macAddress: 'a', profile: { payload: {}, ...told } }));
  expect(valueOnce(store, useTaste).completion).toBe(percent);
});
