/*
 * Renders the forecast card below a text with the current day, and plays a device that sleeps over
 * midnight. A small epic answers in place of the weather service and names the city after the day
 * on which it was asked, so the card's title reveals when its forecast was requested.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { Typography } from '@/_shared/design-system/components/Typography';
import { isoDay } from '@/app/core/dates';
import { defineEpic } from '@/app/core/defineEpic';
import { setClock } from '@/app/core/test/setClock';
import { useNow } from '@/app/core/useNow';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ForecastCard } from './ForecastCard';

const { retrieveWeatherForecast, setWeatherForecast } = utilsSlice.actions;

const answer = defineEpic('answer', retrieveWeatherForecast, 'latest', ({ payload: macAddress }) => {
  // dt counts seconds, while Date.now() gives milliseconds. The entry needs its main part, as
  // useForecast drops entries without one and the card would then report that there is no
  // forecast.
  const entry = { dt: Date.now() / 1000, main: { temp: 20 }, weather: [] };
  const response = { city: { name: `Forecast of ${isoDay(Date.now())}` }, list: [entry] };
  return [setWeatherForecast({ macAddress, response } as never)];
});

const Today = () => <Typography variant="body_md_regular">{`Today ${useNow(isoDay)}`}</Typography>;

const meta = {
  component: ForecastCard,
  args: { macAddress: 'a' },
  parameters: { slices: [utilsSlice], epics: [answer] },
  beforeEach: () => setClock('2026-01-13T22:00'),
  render: (args) => (
    <StoryStack>
      <Today />
      <ForecastCard {...args} />
    </StoryStack>
  ),
} satisfies Meta<typeof ForecastCard>;
export default meta;

/** Timers stand still meanwhile, so the next tick of the clock is some 15 seconds away. */
export const OpenWhileTheDeviceSleeps: StoryObj<typeof meta> = {
  async play() {
    // Seeing the first day here proves that the card had a forecast before the clock jumped, so
    // the title with the second day can only come from a new request.
    await screen.findByText('Forecast of 2026-01-13');
    await screen.findByText('Today 2026-01-13');
    const wake = setClock('2026-01-14T07:00');
    try {
      await screen.findByText('Forecast of 2026-01-14');
      await screen.findByText('Today 2026-01-14');
    } finally {
      wake();
    }
  },
};
