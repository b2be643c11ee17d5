/*
 * Answers the schedule service's calls in the demo with sample schedules, rooms and reminders.
 * Most answers are built from the request or from fixed samples, and nothing is stored here. The
 * two favourite reminder calls are different: they pass the change on to demoFavourites, which
 * other demo code can share.
 */
import { nextSaturday, set } from 'date-fns';
import { demoFavourites } from '@/appliances/demo/demoFavourites';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import type { DemoAnswers } from '../model/endpoint';
import type { cronEndpoints } from '../model/cronEndpoints';
import { demoZones } from './demoZones';
import { sampleSchedules } from './heatPumpSamples';
import { inWords } from './inWords';

/** The command of a scheduled start. */
export const demoCycleCommandMock = {
  command: {
    programName: 'Demo cycle',
    origin: 'standardProgram',
    parameters: {
      prCode: '24',
      prPosition: '7',
      temp: '30',
      duration: '59',
      delayTime: '0',
      onOffStatus: '1',
      checkUpStatus: '0',
      ecoExpress: '0',
      extraDry: '0',
      halfLoad: '0',
      openDoor: '0',
      waterHard: '4',
      loadCapacity: '3',
      functionalId: 13,
    },
  },
};

/** The default rooms of every air purifier. */
export const usualRooms = ['LIVING_ROOM', 'BEDROOM', 'KITCHEN'].map((id) => ({
  id,
  name: `AP.ROOMS.${id}`,
  active: false,
  editable: false,
}));

/**
 * The seconds stay those of the current time. On a Saturday this gives the Saturday a week later,
 * because nextSaturday never returns the day it starts from. The hour is 10:00 local time, so the
 * ISO text shows it in UTC.
 */
const saturdayMorning = () => set(nextSaturday(new Date()), { hours: 10, minutes: 0 }).toISOString();

export const cronDemoAnswers: DemoAnswers<typeof cronEndpoints> = {
  sendACScheduledProgram: ({ dateISOstart, frequency, scheduledProgram, start }) => ({
    payload: {
      scheduledPrograms: [],
      scheduledProgramsMaintenance: [{ dateISOstart, frequency, scheduledProgram, start, isActive: true }],
    },
  }),
  // The position in the list becomes the SK, so the first schedule gets "0".
  getAirToWaterSchedule: (macAddress) => ({
    scheduling: sampleSchedules(demoZones(macAddress)).map((schedule, index) => ({
      ...schedule,
      name: inWords(schedule.name),
      SK: String(index),
    })),
  }),
  getScheduledDataAP: () => ({
    payload: {
      aromaDiffuser: { start: '18:00', end: '19:00', weekDays: [4, 5], scheduledMode: 'AP.MODE_DIFFUSER.LEVEL_SOFT' },
      sleepMode: [{ start: '22:30', end: '06:30', weekDays: [0, 1, 2, 3, 4] }],
    },
  }),
  getQBreviaData: () => ({
    payload: [
      ...usualRooms,
      { id: 'study', name: inWords('Study'), active: true, editable: true, date: saturdayMorning() },
    ],
  }),
  getAsCleanCoilDustReminder: () => ({ payload: demoCycleCommandMock }),
  // The id is turned into a string so that deleteFavoriteReminder, which passes a string id,
  // refers to the same reminder.
  updatePeriodicalReminder({ data }) {
    demoFavourites.remind(data.macAddress, String(data.id), data as unknown as Reminder);
    return { payload: data };
  },
  // Calls the same remind as an update does, but without a reminder as the third argument.
  deleteFavoriteReminder({ macAddress, reminderId }) {
    demoFavourites.remind(macAddress, reminderId);
    return { payload: reminderId };
  },
};
