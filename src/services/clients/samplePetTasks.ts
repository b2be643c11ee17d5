/*
 * Provides sample pet tasks: suggested ones, planned ones and a short history. Small helpers
 * produce the date and frequency fields, which are spread into each task. All dates are relative
 * to the day on which this module is loaded; they are worked out once and don't move on while the
 * app stays open.
 */
import { addDays, format } from 'date-fns';
import type { PetTask } from '../model/records/PetTask';

/**
 * The local calendar day; negative numbers reach back, so day(-1) is yesterday.
 */
const day = (daysAhead: number) => format(addDays(new Date(), daysAhead), 'yyyy-MM-dd');
const category = (name: string) => `PET.TASK_CATEGORY.${name}`;

/**
 * The first day becomes both the start and the next notification, so the nearest has to come
 * first. The tuple type demands at least one.
 */
const onDays = (...ahead: [number, ...number[]]) => ({
  startDate: day(ahead[0]),
  nextNotificationDate: day(ahead[0]),
  taskDates: ahead.map(day),
  isDone: false,
});
/**
 * Three dates a week apart. The weekday is that of the first one, numbered from 0 for Sunday: on a
 * Friday, weeklyFrom(2) gives "0".
 */
const weeklyFrom = (ahead: number) => ({
  ...onDays(ahead, ahead + 7, ahead + 14),
  frequencyType: 'WEEKLY',
  frequency: '1',
  frequencyDays: [String(addDays(new Date(), ahead).getDay())],
});

/**
 * The name links the id with both text keys, so it has to match the texts. The days are spread
 * last and would override the fields above.
 */
const suggested = (name: string, ofCategory: string, isActive: boolean, days: Partial<PetTask>): PetTask => ({
  id: `default-${name}`,
  taskName: `PET.DEFAULT_TASKS_TITLE.${name}`,
  description: `PET.DEFAULT_TASKS_DESCRIPTION.${name}`,
  category: category(ofCategory),
  isDefault: true,
  isActive,
  ...days,
});
/**
 * Holds only the rhythm; the date comes from the onDays call beside it.
 */
const monthly = { frequencyType: 'MONTHLY', frequency: '1' };

/** The default tasks that the service suggests to everybody. */
export const sampleDefaultTasks: PetTask[] = [
  suggested('BATH', 'GROOMING', false, { ...monthly, ...onDays(9) }),
  suggested('BRUSHING', 'GROOMING', false, weeklyFrom(1)),
  suggested('NAIL_CARE', 'GROOMING', false, { ...monthly, ...onDays(6) }),
  suggested('VACUUMING', 'CLEANING', false, weeklyFrom(1)),
  suggested('PET_PARENT_LAUNDRY', 'CLEANING', false, weeklyFrom(3)),
  suggested('CLEAN_BOWLS_AND_RUBBER_TOYS', 'CLEANING', true, weeklyFrom(0)),
  suggested('KENNEL_CLEANING', 'CLEANING', false, { ...monthly, ...onDays(4) }),
  suggested('TOYS_CLEANUP', 'CLEANING', false, weeklyFrom(5)),
];

/**
 * Names and descriptions are plain text here, not text keys as in the suggested tasks. The id
 * demo-brushing returns in the history below, as the same task done five days ago.
 */
export const samplePetTasks: PetTask[] = [
  {
    id: 'demo-medicine',
    taskName: 'Ear drops',
    description: 'After the evening walk',
    petIds: ['demo-luna'],
    category: category('THERAPY_REMINDER'),
    disease: 'Ear infection',
    medicineAndDosage: '5 drops in each ear',
    taskTime: '19:30',
    ...onDays(0, 1, 2),
    frequencyType: 'DAILY',
    frequency: '1',
    endsAt: day(5),
  },
  {
    id: 'demo-vaccine',
    taskName: 'Booster for Luna',
    petIds: ['demo-luna'],
    category: category('VACCINE_TRACKER'),
    vaccineType: ['PET.DOG_VACCINES.RABIES', 'PET.DOG_VACCINES.DISTEMPER'],
    taskTime: '10:30',
    location: 'Animal clinic, 12 Station Road',
    ...onDays(12),
  },
  {
    id: 'demo-brushing',
    taskName: 'Brush Milo',
    petIds: ['demo-milo'],
    category: category('CUSTOM_TASK'),
    taskTime: '18:00',
    ...weeklyFrom(2),
  },
];

/** Past tasks, some of them done and some forgotten. */
export const samplePetTaskHistory: PetTask[] = [
  {
    id: 'demo-food',
    taskName: 'Buy food',
    petIds: ['demo-milo', 'demo-luna'],
    category: category('PET_FOOD_RESTOCKING'),
    isDryFood: true,
    foodQuantity: '2 bags of 3 kg',
    startDate: day(-1),
    notificationDate: day(-1),
    isDone: false,
  },
  {
    id: 'demo-brushing',
    taskName: 'Brush Milo',
    petIds: ['demo-milo'],
    category: category('CUSTOM_TASK'),
    startDate: day(-5),
    notificationDate: day(-5),
    isDone: true,
  },
];
