/*
 * Serves the demo's forecast, which a control request can overlay with rain for some hours and sun
 * afterwards. The end of the rain is the only state, and everybody shares it.
 */
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { WeatherForecast } from '@/services/model/WeatherForecast';
import { payloadOf } from '../api/answers';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

const RAIN = { main: { temp: 286, humidity: 90 }, weather: [{ id: 501, main: 'Rain' }], clouds: { all: 100 } };
/**
 * There is no main here, so a sunny entry keeps its usual temperature, whereas rain replaces it.
 */
const SUN = { weather: [{ id: 800, main: 'Clear' }], clouds: { all: 5 } };

/** The demo's weather for everybody: fair today and rainy tomorrow, until a control request changes it. */
export const feature: Feature = () => {
  let rainsUntil: number | undefined;

  function retrieveWeatherForecast() {
    const usual: WeatherForecast = payloadOf(utilityDemoAnswers.retrieveWeatherForecast?.('', ''));
    // The entries carry seconds and the limit milliseconds. With rainHours 6, entries before that
    // hour turn to rain and all later ones to sun.
    const list = usual.list.map((entry) =>
      rainsUntil === undefined ? entry : { ...entry, ...(entry.dt * 1000 < rainsUntil ? RAIN : SUN) },
    );
    return { payload: { ...usual, list } };
  }

  return {
    clients: [serve('commands', utilityEndpoints, { retrieveWeatherForecast })],
    controls: {
      'POST weather'({ body }) {
        const { rainHours } = body as { rainHours?: number };
        // Zero or no hours brings the usual forecast back.
        rainsUntil = rainHours ? Date.now() + rainHours * 3_600_000 : undefined;
        return retrieveWeatherForecast().payload;
      },
    },
  };
};
