/*
 * Checks the path of a pet task from the answers in its form to what is sent, listed, detailed and
 * marked as done. The tests share a fixed `today`, two pets and one set of answers, and each
 * varies only what it's about. Days are compared as "YYYY-MM-DD" strings, which sort in the order
 * of time.
 */
import { expect, test, vi } from 'vitest';
import { translate } from '@/app/core/translate';
import type { PetTask } from '@/services/model/records/PetTask';
import { getDefaultPetTaskRenderData } from './defaultTasks';
import { answersOf, detailsProblem, taskCategories, taskOf, type NewTask } from './newTask';
import { petStack } from './petStack';
import { taskDetails } from './taskDetails';
import { comingDays, isDueOn, isLatestDay, isPlannedNextDay, taskDayText, taskTexts } from './taskList';
import { timingProblem } from './taskTiming';

const VACCINE_TRACKER = 'PET.TASK_CATEGORY.VACCINE_TRACKER';
const THERAPY_REMINDER = 'PET.TASK_CATEGORY.THERAPY_REMINDER';
const today = '2026-03-20';
const pets = [
  { id: 'luna', type: 'dog' },
  { id: 'milo', type: 'cat' },
] as const;

/**
 * Deliberately holds more than should be sent: a disease that a vaccine task doesn't have, and a
 * dog's vaccine although only the cat is chosen.
 */
const answers: NewTask = {
  petIds: ['milo'],
  category: VACCINE_TRACKER,
  details: {
    taskName: ' ',
    disease: 'Left over from a medication',
    vaccineType: ['PET.DOG_VACCINES.RABIES', 'PET.CAT_VACCINES.RABIES'],
  },
  timing: { startDate: '2026-03-25' },
  remindOnPreviousDay: true,
};

test('only what belongs to the category and to the pets is sent, with the phone’s time zone', () => {
  const task = taskOf(answers, pets, today);
  expect(task).toMatchObject({ vaccineType: ['PET.CAT_VACCINES.RABIES'], remindOnPreviousDay: true });
  expect(task).not.toHaveProperty('disease');
  expect(task.taskName).toBeTruthy();
  expect(task.timezone).toBe(Intl.DateTimeFormat().resolvedOptions().timeZone);
  // The start has moved too near for the reminder that was ticked.
  expect(taskOf({ ...answers, timing: { startDate: '2026-03-21' } }, pets, today).remindOnPreviousDay).toBe(false);
});

test('a task that is opened to be changed, and isn’t, stays the same', () => {
  // The zone is set to another than the phone's, so the test also fails if editing replaces the
  // stored zone.
  const task = { id: 't', ...taskOf(answers, pets, today), timezone: 'Pacific/Auckland' };
  expect({ id: 't', ...taskOf(answersOf(task), pets, today, task) }).toEqual(task);
});

test('a task in another category loses the name of the former one, but not its own', () => {
  // Creates the task as a vaccine task, opens it again and saves it under another category.
  const nameAfterwards = (taskName: string) => {
    const edited = answersOf({ id: 't', ...taskOf({ ...answers, details: { taskName } }, pets, today) });
    return taskOf({ ...edited, category: THERAPY_REMINDER }, pets, today).taskName;
  };
  expect(['', 'Milo’s jab'].map(nameAfterwards)).toEqual([translate(THERAPY_REMINDER), 'Milo’s jab']);
});

test('what was emptied is sent as empty, but a time only if there was one', () => {
  const task = taskOf(answers, pets, today);
  expect(task).toMatchObject({ description: '', location: '', frequencyType: '', endsAt: null });
  expect(task.taskTime).toBeUndefined();
  // The stored task is the fourth argument. Only because it had a time is an empty one sent to
  // clear it.
  expect(taskOf(answers, pets, today, { ...task, id: 't', taskTime: '09:00' }).taskTime).toBe('');
});

test('weekdays that the service doesn’t return are asked for', () => {
  const weekly = { id: 't', taskName: '', category: '', frequencyType: 'WEEKLY', startDate: today, taskDates: [today] };
  // Missing weekdays count as none selected, although taskDays alone would fall back to the
  // weekday of the start.
  expect(timingProblem(answersOf(weekly).timing)).toBe('PET.ADD_TASK.NO_WEEKDAY');
});

test('what can’t be typed has to be chosen, and a task of one’s own needs a name', () => {
  expect(taskCategories).toHaveLength(6);
  expect(detailsProblem({}, VACCINE_TRACKER)).toBe('PET.ADD_TASK.NOT_CHOSEN');
  // `false` is an answer here, as only undefined counts as missing in a choice.
  expect(detailsProblem({ isDryFood: false }, 'PET.TASK_CATEGORY.PET_FOOD_RESTOCKING')).toBeUndefined();
  expect(detailsProblem({}, 'PET.TASK_CATEGORY.CUSTOM_TASK')).toBe('PET.ADD_TASK.NO_NAME');
  // Both fields of this category are texts, which are optional.
  expect(detailsProblem({}, THERAPY_REMINDER)).toBeUndefined();
});

/**
 * Reduces the groups to their subtitles, so expectations depend on the order of rows but not on
 * titles or icons.
 */
const shown = (task: Partial<PetTask>, taskDate?: string) =>
  taskDetails({ taskName: '', category: THERAPY_REMINDER, ...task }, taskDate).map((rows) =>
    rows.map(({ subtitle }) => subtitle),
  );

test('the details tell what is known, and leave out the rest', () => {
  const [when, what, where] = shown(
    { startDate: '2026-03-25', disease: '', medicineAndDosage: '5 drops', location: 'Home' },
    '2026-04-01',
  );
  // The occurrence's date replaces the start date, and "Never" is the repetition of a task that
  // happens once.
  expect(when).toEqual(['01.04.2026', 'Never']);
  expect(what).toEqual([translate(THERAPY_REMINDER), '5 drops']);
  expect(where).toEqual(['Home']);
  // Group 1 is the category. Its first row names the category itself, and the dose follows
  // directly because no disease is given.
  const [, dose] = taskDetails({
    taskName: '',
    category: THERAPY_REMINDER,
    medicineAndDosage: '5 drops in each ear',
  })[1]!;
  expect(dose).toMatchObject({ subtitle: '5 drops in each ear', isWhole: true });
  expect(
    shown({ isDefault: true, startDate: '2026-03-25', taskTime: '09:00', remindOnPreviousDay: true })[0],
  ).toHaveLength(1);
  const weekly = { startDate: '2026-03-25', frequencyType: 'WEEKLY', frequencyDays: ['1', '4'] };
  // Without a time, the repetition is the second row, after the date. "1" and "4" become positions
  // 0 and 3.
  expect(shown(weekly)[0]?.[1]).toMatch(/ · Mon, Thu$/);
  // One row for the category and one for each of the three vaccines.
  expect(shown({ category: VACCINE_TRACKER, vaccineType: ['a', 'b', 'c'] })[1]).toHaveLength(4);
});

test('suggested tasks stand in their order, unknown ones first, and the stored ones stay as they are', () => {
  const named = ['BATH', 'NAIL_CARE', 'WALK', 'BRUSHING', 'PLAY'].map((name) => ({
    id: name,
    taskName: `PET.DEFAULT_TASKS_TITLE.${name}`,
    category: '',
  }));
  const data = getDefaultPetTaskRenderData(named);
  // WALK and PLAY keep the order in which they were given, ahead of the others.
  expect(data.map(({ id }) => id)).toEqual(['WALK', 'PLAY', 'BRUSHING', 'BATH', 'NAIL_CARE']);
  expect(data[3]?.timestring).toBe('PET.DEFAULT_TASKS_TITLE.BATH_TIMESTRING');
  // Sorting in place would put WALK here, and translating in place would change the name.
  expect(named[0]?.taskName).toBe('PET.DEFAULT_TASKS_TITLE.BATH');
});

test('the soonest comes first, and each can be ticked off on its day', () => {
  const task = (id: string, nextNotificationDate: string, taskTime?: string): PetTask => ({
    id,
    taskName: id,
    category: '',
    nextNotificationDate,
    taskTime,
  });
  // Latest first, as in the stored lists. The evening task also has an old reminder, but its next
  // date decides where it's listed.
  const tasks = [
    task('later', '2026-03-22'),
    { ...task('evening', today, '19:00'), notificationDate: '2026-03-01' },
    task('noon', today, '12:00'),
    task('over', '2026-03-19'),
  ];
  // The task of the 19th is over and left out. Within a day the time decides, so noon comes before
  // evening.
  expect(comingDays(tasks, today).map((day) => day.tasks.map(({ id }) => id))).toEqual([
    ['noon', 'evening'],
    ['later'],
  ]);
  expect(tasks.map((each) => isDueOn(each, today))).toEqual([false, true, true, false]);
  // A reminder that has come is enough, even if the next date is still ahead.
  expect(isDueOn({ ...tasks[0]!, notificationDate: '2026-03-01' }, today)).toBe(true);
});

// The tasks have no start date, so taskDays plans nothing and only the dates in the list decide.
// The 21st normally doesn't count as begun, but it does with a reminder on the previous day or in
// a zone that differs from the phone's.
test.each<[string, Partial<PetTask>[], boolean]>([
  ['it has ended', [], true],
  ['it’s due again tomorrow', [{ nextNotificationDate: '2026-03-21' }], true],
  ['another task is due today', [{ id: 'walk', nextNotificationDate: today }], true],
  ['it’s due today', [{ nextNotificationDate: today }], false],
  ['it was due today', [{ notificationDate: today, nextNotificationDate: '2026-03-21' }], false],
  ['tomorrow’s reminder has come', [{ nextNotificationDate: '2026-03-21', remindOnPreviousDay: true }], false],
  ['tomorrow has begun in its zone', [{ nextNotificationDate: '2026-03-21', timezone: 'Pacific/Auckland' }], false],
])('yesterday’s dose can be marked unless that would mean another: %s', (_, coming, isOpen) => {
  const drops = { id: 'drops', taskName: '', category: THERAPY_REMINDER };
  const past = ['2026-03-19', '2026-03-18'].map((notificationDate) => ({ ...drops, notificationDate }));
  const all = [...coming.map((task) => ({ ...drops, ...task })), ...past];
  // The 18th is closed in each case, since the same task has a later reminder on the 19th.
  expect(past.map((task) => isLatestDay(task.notificationDate, task, all, today))).toEqual([isOpen, false]);
});

// The doses fall on 5, 12, 19 and 26 March. After the 12th the calculated next day is the 19th,
// which has passed, so the 12th is closed. After the 19th it's the 26th, which is still ahead. A
// reminder on the 18th belongs to the dose of the 19th, so the search must begin at the 20th or it
// would find that same dose.
test.each<[string, Partial<PetTask>, boolean]>([
  ['2026-03-12', {}, false],
  ['2026-03-19', {}, true],
  ['2026-03-18', { remindOnPreviousDay: true }, true],
])(
  'while yesterday’s weekly dose isn’t listed yet, the one before can’t be marked: %s',
  (notificationDate, own, isOpen) => {
    const weekly = { frequencyType: 'WEEKLY', startDate: '2026-03-05', ...own };
    const task = { id: 'drops', taskName: '', category: THERAPY_REMINDER, ...weekly, notificationDate };
    expect(isLatestDay(notificationDate, task, [task], today)).toBe(isOpen);
  },
);

// JavaScript reads a date without a time as midnight in UTC, which is still the evening before in
// New York, but a date with a time and no zone as local. Both forms have to give the same day.
test('a task stays on its day if the service adds a time, which is the phone’s', () => {
  vi.stubEnv('TZ', 'America/New_York');
  expect([today, `${today}T00:00:00`].map((day) => taskDayText(day, today))).toEqual(['Today', 'Today']);
  vi.unstubAllEnvs();
});

// Without `isDefault` the name is returned as it is, even if it equals an existing text key.
test('what a person typed is never taken for a text of the app', () => {
  const typed = { taskName: 'GLOBALS.GENERAL.DONE', category: '' };
  expect(taskTexts(typed).name).toBe('GLOBALS.GENERAL.DONE');
});

// The width is 16 for each photo shown, 16 more if others are hidden, and another 16. Five pets
// give 16 * (2 + 1 + 1) = 64, with 3 hidden.
test.each([
  [['a'], ['a'], 32],
  [['a', 'b'], ['b', 'a'], 48],
  [['a', 'b', 'c', 'd', 'e'], ['b', 'a'], 64],
])('of %j the photos %j are shown, %i wide', (all, photos, width) => {
  expect(petStack(all)).toEqual({ shown: photos, hidden: all.length - photos.length, width });
});

// Today is a Friday, "5", so the question is whether Saturday the 21st is a day of the task too.
// Every second day leads to the 22nd, and Fridays alone to the 27th. The case without a start date
// relies on `taskDates`, as taskDays gives nothing then.
test.each<[boolean, Partial<PetTask>]>([
  [true, { frequencyType: 'DAILY' }],
  [false, { frequencyType: 'DAILY', frequency: '2' }],
  [true, { frequencyType: 'WEEKLY', frequencyDays: ['5', '6'] }],
  [false, { frequencyType: 'WEEKLY', frequencyDays: ['5'] }],
  [false, { frequencyType: 'DAILY', endsAt: today }],
  [true, { startDate: undefined, taskDates: [today, '2026-03-21'] }],
  [false, {}],
])('postponing drops a time: %s for %j', (isDropped, timing) => {
  const task = { id: 't', taskName: '', category: THERAPY_REMINDER, startDate: today, nextNotificationDate: today };
  expect(isPlannedNextDay({ ...task, ...timing })).toBe(isDropped);
});
