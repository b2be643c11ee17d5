/*
 * Turns the forecast of an appliance into a card with a weather picture and a temperature. The
 * same forecast entries feed both, so the two can't disagree about their source. A tap goes
 * through outsideDemo to the GPS check, which is told where to go on either outcome. The local
 * state only dims the card while it's pressed.
 */
import { useState } from 'react';
import { DataVisualization } from '@/_shared/design-system/components/charts/DataVisualization';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useAppDispatch } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { enrollmentActions } from '@/screens/enrollment/state/enrollmentSlice';
import { useForecast } from '../../climate/air-conditioner/weather/useForecast';
import { getWeatherImage, outdoorTemperature } from '../model/weatherPicture';

/** The outdoor temperature, with a link to the forecast. */
export function OutdoorTemperature({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const outsideDemo = useOutsideDemo();
  const { entries: list, city } = useForecast(macAddress);
  const [isPressed, setIsPressed] = useState(false);
  const celsius = outdoorTemperature({ list });

  function open() {
    // Without a temperature the tap does nothing. The comparison is with undefined, so 0° still
    // opens the forecast.
    if (celsius === undefined) return;
    const routes = { grantedRoute: Screen.WeatherInformation, deniedRoute: Screen.DeniedWeatherInformation };
    dispatch(enrollmentActions.enrollGpsCheck(routes));
  }

  // An unknown temperature reads "-°". Both strings are also joined into the accessibility label,
  // so the spoken text follows the visible one.
  const [data, title] = [
    `${celsius === undefined ? '-' : numberText(celsius)}°`,
    translate('ATW.DASHBOARD.OUTDOOR_TEMPERATURE_TITLE'),
  ];
  return (
    <CustomPressable
      accessibilityLabel={`${title} ${data}`}
      style={{ opacity: isPressed ? 0.5 : 1 }}
      setIsPressed={setIsPressed}
      onPress={() => outsideDemo(open)}
      testID="outdoor-temperature"
    >
      <DataVisualization.DataCounter illustration={getWeatherImage({ list, city })} data={data} title={title} />
    </CustomPressable>
  );
}
