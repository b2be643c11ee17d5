import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import { recipesSlice } from '../../state/recipesSlice';
import { OvenGuidedSuggestedProgram } from './OvenGuidedSuggestedProgram';

// The foot can only be drawn in a browser.
vi.mock('../step/GuidedFoot', () => ({ GuidedFoot: ({ caution }: { caution?: string }) => caution }));

const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test.each([
  ['PROGRAMS.OV.ROAST_MEAT', false],
  ['PROGRAMS.OV.CAKE', true],
])('who wants the probe reads beside the start whether %s goes by the clock: %s', (prName, isWarned) => {
  const store = createKuvStore();
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  store.register([{ name: 'test', slices: [recipesSlice] }]);
  const { actions } = appliancesSlice;
  const { appliance, commands } = machineOf(ovens.qem);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  const selectedOptions = { technique: 'ROASTING', foodCategory: 'PORK' };
  const { suggestedCycle } = guidedAnswer({ applianceType: 'OV', ...selectedOptions, probe: true });
  store.dispatch(
    recipesSlice.actions.storeGuidedCooking({ OV: { selectedOptions, suggestedCycle: { ...suggestedCycle, prName } } }),
  );

  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'TolviProbeSuggestedProgram', params: { probe: true } }}>
          <OvenGuidedSuggestedProgram />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  expect(page).toContain('180');
  expect(page.includes('By time')).toBe(isWarned);
});
