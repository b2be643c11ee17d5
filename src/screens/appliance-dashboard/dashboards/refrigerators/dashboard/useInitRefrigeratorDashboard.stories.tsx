/*
 * Stages a story in which a drawer's food category is read for one refrigerator, stays unanswered,
 * and must be read again after a visit to another refrigerator's page. The mocked service feeds
 * the food epics, whose results reach the card through the store. The setup leaves the category
 * request pending, and the play step then swaps in answers that depend on the appliance. The last
 * check passes only if the dashboard's hook asks again for its own appliance once it is back.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { NEVER, of } from 'rxjs';
import { screen, spyOn } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { LabelInventoryMicroservice } from '@/services/clients/LabelInventoryMicroservice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { foodListEpics } from '../../food/foodListEpics';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { smartInventorySlice } from '../../food/state/smartInventorySlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { turnToApplianceEpic } from '../turnToApplianceEpic';
import { useRefrigeratorCommands } from '../zones/useRefrigeratorCommands';
import { ZoneCard } from '../zones/ZoneCard';
import { useInitRefrigeratorDashboard } from './useInitRefrigeratorDashboard';

const { setActiveApplianceId, storeApplianceCommands, storeAppliances } = appliancesSlice.actions;

function Drawer() {
  useInitRefrigeratorDashboard();
  // Until the store holds the active appliance and its commands, no such zone may be found; the
  // component then renders nothing.
  const drawer = useRefrigeratorCommands().find(({ zone }) => zone === 'vtRoom1');
  return drawer && <ZoneCard section={drawer} onPress={() => {}} />;
}

const Page = restsUnderOther(Drawer);

/**
 * `of` emits at once and completes, so a mocked request is answered as soon as it is subscribed
 * to.
 */
const answer = <Payload,>(payload: Payload) => of({ status: 200, data: { payload } });
/**
 * The id equals the name, so a category answered as 'Fish' refers to the item that is shown as
 * 'Fish'.
 */
const items = ['Fish', 'Fruit'].map((name) => ({ id: name, name }));
const suggestions = items.map(({ id }) => ({ category1: id, category2: null, suggestion: '-1°C' }));

const meta = {
  title: 'Refrigerators/Food in the variable drawer',
  component: Page,
  parameters: {
    slices: [
      appliancesSlice,
      demoSlice,
      foodListsSlice,
      popupsSlice,
      refrigeratorSlice,
      smartInventorySlice,
      utilsSlice,
    ],
    epics: [turnToApplianceEpic, ...foodListEpics],
  },
  decorators: [asPage],
  beforeEach() {
    spyOn(LabelInventoryMicroservice, 'retrieveFoodCategoryRefrigerator').mockReturnValue(answer({ items }));
    spyOn(LabelInventoryMicroservice, 'retrieveFoodCategoryTemperature').mockReturnValue(answer(suggestions));
    // NEVER neither emits nor completes, so the first read stays open and the food is still
    // unknown when the other page is visited.
    spyOn(LabelInventoryMicroservice, 'retrieveTarNixCategory').mockReturnValue(NEVER);
    const { dispatch } = getStore();
    const model = refrigerators.camera;
    const state = {
      connectionStatus: { category: 'CONNECTED' as const },
      lastShadow: { parameters: { tempSelZ3: { parNewVal: '-1', lastUpdate: '' } } },
    };
    // Both appliances share the model and the state and differ only in `macAddress`, so only the
    // category answer can tell them apart.
    dispatch(storeAppliances(['own', 'other'].map((macAddress) => ({ ...model.record, ...state, macAddress }))));
    dispatch(storeApplianceCommands({ applianceId: 'own', commands: commandsOf(model) }));
    // Activated last, when its record and commands are already in the store.
    dispatch(setActiveApplianceId('own'));
  },
} satisfies Meta<typeof Page>;
export default meta;

/** A notice has opened another refrigerator's page before the food was known. */
export const IsReadAgainAfterAnotherRefrigeratorsPage: StoryObj<typeof meta> = {
  async play() {
    await visitOther(await screen.findByTestId('zoneCard_vtRoom1'), () => {
      // From here on the answer depends on the appliance: 'Fish' for the own one, 'Fruit' for any
      // other.
      spyOn(LabelInventoryMicroservice, 'retrieveTarNixCategory').mockImplementation((macAddress) =>
        answer({ category1: macAddress === 'own' ? 'Fish' : 'Fruit' }),
      );
      // Stands for the read by the other page, which is answered with 'Fruit'.
      getStore().dispatch(foodListsSlice.actions.retrieveFoodCategoryTarNix('other'));
    });
    // 'Fish' is answered only to a request for 'own' made after the swap, so finding it proves the
    // second read.
    await screen.findByText('Fish');
  },
};
