import { beforeEach, expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { CommandProblem } from '@/appliances/model/commandProblems';
import timeouts from '@/appliances/live/texts/en.json';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import commands from '@/appliances/texts/en.json';
import { ReachNotes } from './ReachNotes';

const { storeAppliances, storeCommandFailure, updateShadow } = appliancesSlice.actions;
const texts = {
  ...commands,
  ...timeouts,
  'APPLIANCE_DASHBOARD.FAULT_DESCRIPTION': 'See what it is',
  'SUPPORT.FAULT_DESCRIPTION.other': 'Faults {{codes}}',
};
addTexts(texts);

let store: KuvStore;
const notes = () => drawOnce(store, <ReachNotes macAddress="a" reach="REACHABLE" />);
function fail(commandName: CommandPayload['commandName'], problem: CommandProblem, parameters = {}) {
  const command = { macAddress: 'a', commandName, parameters } as CommandPayload;
  store.dispatch(storeCommandFailure({ macAddress: 'a', problem, command }));
}

beforeEach(() => {
  store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  const lastShadow = { parameters: { errors: { parNewVal: '08', lastUpdate: '' } } };
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM', lastShadow }]));
});

test.each<[CommandPayload['commandName'], CommandProblem, description: keyof typeof texts]>([
  ['stopProgram', 'COMMAND_NOT_SENT', 'APPLIANCE_COMMAND.NOT_STOPPED'],
  ['pauseProgram', 'NOT_CONNECTED', 'APPLIANCE_COMMAND.NOT_STOPPED'],
  ['stopProgram', 'WRONG_STATE', 'APPLIANCE_COMMAND.WRONG_STATE.DESCRIPTION'],
  ['stopProgram', 'COMMAND_UNCONFIRMED', 'APPLIANCE_TIMEOUT.STATUS_CHANGE_TIMEOUT.DESCRIPTION'],
  ['stopProgram', 'APPLIANCE_NOT_REACHED', 'APPLIANCE_TIMEOUT.STATUS_CHANGE_TIMEOUT.DESCRIPTION'],
  ['startProgram', 'COMMAND_NOT_SENT', 'APPLIANCE_COMMAND.NOT_SENT.DESCRIPTION'],
])('a %s that ends in %s says %s, and leaves the fault in sight', (commandName, problem, description) => {
  fail(commandName, problem);
  expect(notes()).toContain(texts[description]);
  expect(notes()).toContain('See what it is');
});

test('a command that is refused for a fault tells of that once, and leads to both ways out', () => {
  fail('startProgram', 'APPLIANCE_IN_ERROR');
  expect(notes()).not.toContain('See what it is');
  expect(notes().match(/send-again|fault-help/g)).toEqual(['send-again', 'fault-help']);
});

test('a second fault is told beside the first one, also below a command that was refused for that', () => {
  const report = (parNewVal: string) =>
    store.dispatch(updateShadow({ macAddress: 'a', data: { errors: { parNewVal, lastUpdate: '' } } }));
  report('0A');
  expect(notes()).toContain('Faults 08, 02');
  fail('startProgram', 'APPLIANCE_IN_ERROR');
  expect(notes()).toContain('Faults 08, 02');
});

const cautions = [
  'IH.START.ONLY_NEARBY',
  'BL.DASHBOARD.BEFORE_START',
  'OVEN_DASHBOARD.START_MESSAGE',
  'COOKING_START.MICROWAVE.DESCRIPTION',
];
addTexts(Object.fromEntries(cautions.map((key) => [key, key])));

test.each<
  [type: ApplianceType, caution: string | undefined, sent?: object, commandName?: CommandPayload['commandName']]
>([
  ['IH', 'IH.START.ONLY_NEARBY', { prCode: '102' }],
  ['IH', undefined, { prCode: '0', powerManagement: '3' }],
  ['BL', 'BL.DASHBOARD.BEFORE_START'],
  ['BL', undefined, {}, 'stopProgram'],
  ['OV', 'OVEN_DASHBOARD.START_MESSAGE'],
  ['OV', undefined, { delayTime: '60' }],
  ['MW', 'COOKING_START.MICROWAVE.DESCRIPTION', { delayTime: '60' }],
  ['WM', undefined],
])('“Send again” at a %s stands below the warning %s, after %j', (type, caution, sent, commandName) => {
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: type }]));
  fail(commandName ?? 'startProgram', 'COMMAND_NOT_SENT', sent);
  expect(notes()).toContain('send-again');
  expect(cautions.filter((key) => notes().includes(key))).toEqual(caution ? [caution] : []);
});
