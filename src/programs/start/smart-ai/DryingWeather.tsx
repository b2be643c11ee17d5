/*
 * Shows the forecast for two moments, now and the end of a program that takes the given minutes,
 * with an icon, a description and the humidity. A skeleton stands in while the forecast loads. Any
 * other status shows a message with a button to try again, and the entries appear once there is no
 * status.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { ItemInfo } from '@/_shared/design-system/components/items/ItemInfo';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { timeOfDay, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useForecast } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/weather/useForecast';
import { nearestForecast } from '@/screens/appliance-dashboard/dashboards/laundry/model/weather';
import { getForcastInfoNewDesign } from '../model/getForcastInfoNewDesign';

/** The weather at the start of a program and at its end. */
export function DryingWeather({ macAddress, minutes = 0 }: { macAddress: string; minutes?: number }) {
  const { entries, status, retry } = useForecast(macAddress);
  // Date.now is passed as the function for the initial state, so the time is read once on mounting
  // and both moments stay put when the component renders again.
  const [now] = useState(Date.now);
  // Minutes become milliseconds: 90 minutes add 5,400,000. With the default of 0 both moments are
  // the same.
  const end = now + minutes * 60_000;
  const moments = [
    { title: translate('START.SMART_AI.NOW'), time: now },
    { title: translate('START.SMART_AI.AT_THE_END', { time: timeText(timeOfDay(end)) }), time: end },
  ];
  return (
    <PageSection title={translate('START.SMART_AI.WEATHER')}>
      {status === 'loading' && <SkeletonRow />}
      {status && status !== 'loading' && (
        <InfoBox.Standalone
          description={translate('START.SMART_AI.NO_FORECAST')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: retry }}
        />
      )}
      {!status && (
        <ListItem>
          {moments.map(({ title, time }) => {
            const entry = nearestForecast({ list: entries }, time);
            // A moment without a forecast entry is left out, and the other can still be shown.
            if (!entry) return null;
            const { icon, description } = getForcastInfoNewDesign(entry);
            const weather = translate(description);
            const { humidity } = entry.main;
            // A humidity of 0, or none at all, leaves the bare weather text.
            return (
              <ItemInfo
                key={title}
                title={title}
                description={humidity ? translate('START.SMART_AI.HUMIDITY', { weather, humidity }) : weather}
                leadingIcon={{ iconMonochromeName: icon }}
              />
            );
          })}
        </ListItem>
      )}
    </PageSection>
  );
}
