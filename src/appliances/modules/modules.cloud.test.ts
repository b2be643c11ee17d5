import { expect, test, vi } from 'vitest';
import { programsSlice } from '@/programs/state/programsSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { appliancesSlice } from '../state/appliancesSlice';
import { withCloud } from '../../../cloud/test/withCloud';

const { actions, selectors } = appliancesSlice;
const world = withCloud();
const state = () => world.store.getState();

test('the home’s modules are loaded after the list, and those of an appliance when it is opened', async () => {
  await vi.waitFor(() => expect(selectors.isHomeInitialised(state())).toBe(true));
  expect(widgetsSlice.selectors.getAllWidgets(state())[0]?.name).toBe('HUBS.WIDGET.PET');
  expect(configSlice.selectors.getMultiAccountEnabledForThisCountry(state())).toMatchObject({ groupExperience: true });
  expect(configSlice.select(state()).shoppingECommerce).toBe(true);
  const washer = Object.values(selectors.getAppliances(state())).find(({ nickName }) => nickName === 'Washer-dryer')!;
  expect(selectors.getLastCommandsOf(state(), washer.macAddress)).toHaveLength(3);

  world.store.dispatch(actions.setActiveApplianceId(washer.macAddress));
  const names = () => programsSlice.selectors.getFavoriteCommands(state()).map(({ favouriteName }) => favouriteName);
  await vi.waitFor(() => expect(names()).toContain('Football kit'));
  const other = Object.values(selectors.getAppliances(state())).find(({ nickName }) => nickName === 'Hood')!;
  world.store.dispatch(actions.setActiveApplianceId(other.macAddress));
  expect(names()).toEqual([]);
});
