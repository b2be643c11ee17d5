import type { DemoAnswers } from '../model/endpoint';
import type { cronEndpoints } from '../model/cronEndpoints';

/** The command of a reminder: what the appliance is to do when its time has come. */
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

const rooms = ['LIVING_ROOM', 'BEDROOM', 'KITCHEN'].map((name, index) => ({
  id: `demo-${index}`,
  name: `AP.ROOMS.${name}`,
  active: index === 0,
  editable: false,
}));

export const cronDemoAnswers: DemoAnswers<typeof cronEndpoints> = {
  sendACScheduledProgram: ({ dateISOstart, frequency, scheduledProgram, start }) => ({
    payload: {
      scheduledPrograms: [],
      scheduledProgramsMaintenance: [{ dateISOstart, frequency, scheduledProgram, start, isActive: true }],
    },
  }),
  getScheduledDataAP: () => ({ payload: { aromaDiffuser: {} } }),
  getQBreviaData: () => ({ payload: rooms }),
  getAsCleanCoilDustReminder: () => ({ payload: demoCycleCommandMock }),
};
