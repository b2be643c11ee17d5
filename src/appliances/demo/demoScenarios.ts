import type { InverterPreset, RuleEngineRecord } from '@/services/model/records/scenarios';

/** The app's date module can't be imported here, since the local cloud uses this file too. */
function dayIn(days: number) {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + days)).toISOString().slice(0, 10);
}

/** A wash that is planned or was done, by its day, and dishes that the inverter couldn't start yesterday. */
export const firstScenarios = (washer: string, dishwasher: string, washInDays = 1): InverterPreset[] => [
  {
    command: { macAddress: washer, programName: 'PROGRAMS.WM_WD.MIXED' },
    timeSlot: { date: dayIn(washInDays), start: '12:00', end: '14:00' },
    isActive: washInDays > 0,
  },
  {
    command: { macAddress: dishwasher, programName: 'PROGRAMS.DW.ECO' },
    timeSlot: { date: dayIn(-1), start: '10:00', end: '12:00' },
    isActive: true,
  },
];

/** A heat-pump water heater that waits for energy to spare. */
export const waitingRule = (macAddress: string): RuleEngineRecord => ({
  PK: macAddress,
  SK: macAddress,
  macAddress,
  applianceType: 'HW',
  isActive: true,
  runningScenario: 'Standby',
});
