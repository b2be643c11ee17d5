/*
 * Fills a real store with an oven and four earlier starts, draws the program cards once and checks
 * which starts got a card. Two of the starts must be left out: one of an own recipe and one with
 * several dishes.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { multilevelRequest } from '../../cooking/multilevel/multilevelRequest';
import { DEFAULT_UCREATE_RECIPE_ID } from '../model/vocabulary';
import { CookingPrograms } from './CookingPrograms';

const { actions } = appliancesSlice;

test('what has steps or several dishes isn’t repeated from a card, which can’t show them', () => {
  const store = createKuvStore();
  // The subsystems are registered without their epics, so no epic reacts to the actions dispatched
  // below.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(ovens.qem);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([appliance]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));

  const start = (programName: string, recipeId = 'NULL') => ({ programName, parameters: { tempSel: '180', recipeId } });
  const dishes = [{ idRef: '12#OV', selectedPortions: 4, level: 1, duration: 37 }];
  const settings = { programName: 'PROGRAMS.OV.CAKE', tempSel: '180', preheatStatus: '0', delayTime: '0' };
  const several = multilevelRequest({ ...settings, dishes }, appliance, commands)?.sendCommandPayload;
  // This start differs from the one before only in its emptied ancillaryParameters, where the
  // cards look for several dishes. Its card shows that the dishes rule a start out, not the
  // program.
  const alone = { ...several, ancillaryParameters: {} };
  const history = [start('PROGRAMS.OV.FAN'), start('PROGRAMS.OV.GRILL', DEFAULT_UCREATE_RECIPE_ID), several, alone];
  store.dispatch(actions.storeLastCommands({ macAddress, commands: history.map((command) => ({ command })) }));

  const page = drawOnce(store, <CookingPrograms oven={appliance as ApplianceRecord} />);
  // The pattern collects what stands between "card- and the next quote. Comparing the whole list
  // also checks the order and that CAKE appears just once.
  expect(page.match(/(?<="card-)[^"]+/g)).toEqual(['PROGRAMS.OV.FAN', 'PROGRAMS.OV.CAKE']);
});
