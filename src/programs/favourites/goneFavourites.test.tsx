/*
 * Draws the program page of six appliance types for a favourite whose program is missing from the
 * appliance's commands, and checks when its removal is offered. One store serves all the draws of
 * a case, and each draw renders the page anew from what the store holds at that moment. The
 * expectations therefore depend on the order of the dispatches between them: first no stored
 * favourite, then a stored one, then a program request that is still loading.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import type { Screens } from '@/app/core/Subsystem';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '../state/programsSlice';

const { actions } = appliancesSlice;
const macAddress = 'a';
const favoriteId = '7';
const command = { programName: 'FORMER', parameters: {} };
const favourite = { id: favoriteId, favouriteName: 'Fridays', command };

test.each<[ApplianceType, keyof Screens, object]>([
  ['WD', 'ProgramCycleDetails', { selectedCommandValues: favourite }],
  ['OV', 'QemProgramDetail', { selectedProgram: { command }, favoriteId }],
  ['MW', 'MWProgramDetails', { selectedProgram: { command }, favoriteId }],
  ['KT', 'KsdaProgramDetails', { selectedProgram: command, favoriteId }],
  ['RVC', 'RobotProgramDetails', { programName: 'FORMER', favoriteId }],
  ['AC', 'AirConditionerProgramDetail', { command: favourite }],
])('a favourite of %s can be removed though its program isn’t offered any more', async (type, name, params) => {
  const [gone, heart] = ['It isn’t offered', 'Remove it'];
  addTexts({ 'FAVOURITES.UNKNOWN_PROGRAM': gone, 'AC.PROGRAM_DETAIL.UNKNOWN_PROGRAM': gone });
  addTexts({ 'FAVOURITES.REMOVE_FAVOURITE': heart });
  const store = createKuvStore();
  // The subsystems are registered without their epics, so the actions dispatched below change the
  // state without setting off those epics' requests.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  await store.loadLogic('programs');
  store.dispatch(actions.storeAppliances([{ macAddress, applianceTypeName: type }]));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  // The appliance offers only PRESENT while the favourite runs FORMER, so looking up the
  // favourite's program among these commands finds nothing.
  const commands = { startProgram: { PRESENT: { parameters: {} } } } as unknown as ApplianceCommands;
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));

  const Page = (await subsystems
    .map(({ screens }) => screens?.[name])
    .find(Boolean)
    ?.load())!;
  const draw = () =>
    drawOnce(
      store,
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <NavigationRouteContext value={{ key: name, name, params }}>
          <Page />
        </NavigationRouteContext>
      </SafeAreaInsetsContext>,
    );
  // The route's parameters alone aren't enough: removal is offered once the favourite is in the
  // store too.
  expect(draw()).not.toContain(heart);
  store.dispatch(programsSlice.actions.storeFavoriteCommands([favourite]));
  expect(draw()).toContain(heart);
  expect(draw()).toContain(gone);
  // Those from the phone's database may be older than the favourite.
  store.dispatch(actions.setProgramRequest({ macAddress, stage: 'loading' }));
  // The favourite is still stored here, so it's the loading stage alone that hides both texts.
  expect(draw()).not.toContain(gone);
  expect(draw()).not.toContain(heart);
});
