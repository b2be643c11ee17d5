/*
 * Shows the weather mode's page, and tests that it still gets its own value if another
 * refrigerator was opened while the mode was being read. Only the service's method is replaced;
 * the slices and epics are the app's own, so the path from the request to the switch is covered.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { NEVER, of } from 'rxjs';
import { expect, screen, spyOn } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { turnToApplianceEpic } from '../../turnToApplianceEpic';
import { modeEpics } from '../modeEpics';
import { WeatherBasedTemperature } from './ModeScreen';

const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;

const Page = restsUnderOther(WeatherBasedTemperature);

const meta = {
  title: 'Refrigerators/Cooling ahead of hot weather',
  component: Page,
  parameters: {
    slices: [appliancesSlice, demoSlice, popupsSlice, refrigeratorSlice, utilsSlice],
    epics: [turnToApplianceEpic, ...modeEpics],
  },
  decorators: [asPage],
  beforeEach() {
    // Never answers, so the page starts with its read pending.
    spyOn(UtilityMicroservice, 'retrieveProactiveTemperatureModes').mockReturnValue(NEVER);
    const { dispatch } = getStore();
    dispatch(storeAppliances(['own', 'other'].map((macAddress) => ({ macAddress, applianceTypeName: 'REF' }))));
    dispatch(setActiveApplianceId('own'));
  },
} satisfies Meta<typeof Page>;
export default meta;

/** A notice has opened another refrigerator's page before the mode was known. */
export const IsReadAgainAfterAnotherRefrigeratorsPage: StoryObj<typeof meta> = {
  async play() {
    await visitOther(await screen.findByText('Hot weather'), () => {
      // From here on the service answers at once, and differently for each address: on for 'own',
      // off for the other.
      spyOn(UtilityMicroservice, 'retrieveProactiveTemperatureModes').mockImplementation((macAddress) =>
        of({ status: 200, data: { weatherEnabled: macAddress === 'own' } }),
      );
      getStore().dispatch(refrigeratorSlice.actions.retrieveProactiveTemperatureModes());
    });
    // Being checked proves that the mode was read again for 'own'. The other refrigerator's answer
    // would have left the switch off.
    await expect(await screen.findByRole('switch')).toBeChecked();
  },
};
