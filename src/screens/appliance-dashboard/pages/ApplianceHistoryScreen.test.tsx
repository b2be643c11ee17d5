/*
 * Draws the history page once, with a start and a stop command of an air conditioner in the store,
 * and checks that only the started program is listed. Both commands carry a program name, so the
 * name alone can't tell them apart.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programPages } from '@/programs/model/programPages';
import { ApplianceHistoryScreen } from './ApplianceHistoryScreen';

const { actions } = appliancesSlice;

test('an air conditioner’s stop isn’t offered as a program to start again', async () => {
  addTexts({ 'PROGRAMS.AC.IOT_HEAT': 'Heating', 'PROGRAMS.AC.IOT_COOL': 'Cooling' });
  const store = createKuvStore();
  // The epics are left out, so that dispatched actions only change the state and set off no
  // further work.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'AC' }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  // The two programs differ, so that each title on the page can be traced to one command.
  const commands = [
    { command: { commandName: 'stopProgram', programName: 'PROGRAMS.AC.IOT_COOL', transactionId: '2' } },
    { command: { commandName: 'startProgram', programName: 'PROGRAMS.AC.IOT_HEAT', transactionId: '1' } },
  ];
  store.dispatch(actions.storeLastCommands({ macAddress: 'a', commands, showTolviTasteCommands: false }));
  // The page shows a loading status until this entry is known, and `drawOnce` doesn't wait for it.
  await programPages.load('AC');
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ApplianceHistoryScreen />
    </SafeAreaInsetsContext>,
  );
  // Proves that the list was drawn at all; on an empty page the next check would pass for nothing.
  expect(page).toContain('Heating');
  expect(page).not.toContain('Cooling');
});
