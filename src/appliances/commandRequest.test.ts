/*
 * Checks what `commandRequest` puts into a payload and how `commandStamp` orders commands, with a
 * real store that holds only the appliances slice. No command is sent: the requests are built from
 * the state and compared.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { commandRequest } from './commandRequest';
import { commandStamp } from './mapSendCommandPayload';
import type { ApplianceCommands, CommandDefinition } from './model/ApplianceCommands';
import { appliancesSlice } from './state/appliancesSlice';

// The last test freezes the clock, and without this the fake one would leak into whatever runs
// after it.
afterEach(() => vi.useRealTimers());

const { storeApplianceCommands, storeAppliances } = appliancesSlice.actions;

/**
 * Names both units' switches, so the definition alone can't tell which unit is meant.
 */
const both = { parameters: { WMonOffStatus: {}, TDonOffStatus: {} } };

test.each([
  ['no dictionary', undefined],
  ['a dictionary that names both units', { stopProgram: both, resumeProgram: both }],
])('with %s a notice stops and resumes only the unit at work, whichever was looked at last', (_, commands) => {
  // Both modes get the same time, so neither report is fresher and only the modes can decide.
  const lastUpdate = new Date().toISOString();
  const parameters = {
    WMmachMode: { parNewVal: '7', lastUpdate },
    TDmachMode: { parNewVal: '2', lastUpdate },
  };
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  store.dispatch(
    storeAppliances([{ macAddress: 'a', applianceTypeName: 'LC', unitName: 'WM', lastShadow: { parameters } }]),
  );
  if (commands) store.dispatch(storeApplianceCommands({ applianceId: 'a', commands: commands as ApplianceCommands }));
  // The appliance was stored with `WM` as its unit, yet both commands are expected to carry only
  // the `TD` switch: `0` to stop and `1` to resume.
  const sent = (['stopProgram', 'resumeProgram'] as const).map(
    (name) => commandRequest(store.getState(), 'a', name)?.sendCommandPayload.parameters,
  );
  expect(sent).toEqual([{ TDonOffStatus: '0' }, { TDonOffStatus: '1' }]);
});

test('a setting is sent although its definition tells by null that it has no ancillary parameters', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice] }]);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'AP' }]));
  const definition = { parameters: { onOffStatus: {} }, ancillaryParameters: null } as unknown as CommandDefinition;
  // The chosen number 1 must arrive as the text `1`, and the null as an empty record.
  const request = commandRequest(store.getState(), 'a', 'setParameters', { definition, choices: { onOffStatus: 1 } });
  expect(request?.sendCommandPayload).toMatchObject({ parameters: { onOffStatus: '1' }, ancillaryParameters: {} });
});

test.each([900, 3_600_000])('a later command has a later stamp, also once the clock was set back by %i ms', (back) => {
  vi.useFakeTimers();
  commandStamp('a');
  vi.setSystemTime(Date.now() - back);
  // The clock stands still under fake timers, so 200 stamps in a row can only differ if
  // `commandStamp` moves them on itself.
  const stamps = Array.from({ length: 200 }, () => commandStamp('a').timestamp);
  // The set removes duplicates and the sort puts the stamps in order, so equality proves that they
  // are unique and ascending.
  expect([...new Set(stamps)].sort()).toEqual(stamps);
  // After a setback of 3,600,000 ms the stamps must not stay an hour ahead: less than two seconds
  // is allowed.
  expect(Date.parse(stamps[0]!) - Date.now()).toBeLessThan(2000);
});
