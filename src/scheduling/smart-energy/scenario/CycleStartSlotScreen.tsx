/*
 * Lets the user pick the hours in which a scenario's program may start, and writes them into the
 * draft held in the energy slice. The exported screen reads that draft and shows an empty page if
 * there is none; otherwise SlotOf works on it. A pick stays in local state until it is confirmed,
 * so leaving without confirming keeps the draft as it was. Days, slots and forecast are all
 * reckoned by the home's clock.
 */
import { useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { isoDay, minutesOfTime, timeOfDay, timeOfMinutes, timeText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useForecast } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/weather/useForecast';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import type { InverterPreset, PresetWrite, ScenarioSlot } from '@/services/model/records/scenarios';
import { homeClock } from '../../model/homeClock';
import { slotOf } from '../model/scenarioStatus';
import { daylightIn, hasBegun, scenarioDays, slotsOfDay } from '../model/scenarioSlots';
import { EcoSlotSchedule } from './EcoSlotSchedule';
import { WeatherForecast } from './WeatherForecast';

const { actions, selectors } = energySlice;

/**
 * The slot bounds the start, so the end is a range too: a slot from 10:00 to 12:00 and 90 minutes
 * give 11:30 to 13:30.
 */
function endText({ start, end }: ScenarioSlot, minutes: number) {
  const after = (time: string) => timeText(timeOfMinutes(minutesOfTime(time) + minutes));
  return translate('SMART_ENERGY.SCENARIO.ENDS_BETWEEN', { start: after(start), end: after(end) });
}

function SlotOf({ write }: { write: PresetWrite<InverterPreset> }) {
  const { cycleDuration } = useKuvRoute<'CycleStartSlot'>().params;
  const dispatch = useAppDispatch();
  const { entries, city, status } = useForecast(write.applianceMacAddress);
  const clock = homeClock(write.body.timezoneOffset);
  const now = clock.read(new Date(usePresentMinute()));
  const daylight = daylightIn(city, clock);
  const [picked, setPicked] = useState(slotOf(write.body));
  const [pickedDay, setPickedDay] = useState(picked?.date);
  const days = scenarioDays(now, daylight);
  // The picked day may have dropped out of the list as time passes. Then the first day on offer is
  // shown, or today if there is none.
  const date = days.find((day) => day === pickedDay) ?? days[0] ?? isoDay(now);
  const slots = slotsOfDay(date, daylight);
  // The draft's slot counts only if the shown day still offers one with the same start and it
  // hasn't begun. Otherwise slot is undefined, which disables the confirm button.
  const isOffered = picked?.date === date && slots.some(({ start }) => start === picked.start);
  const slot = isOffered && !hasBegun(picked, now) ? picked : undefined;

  const forecast = entries.flatMap(({ dt, clouds, wind }) => {
    // The forecast counts in seconds, a Date in milliseconds.
    const moment = clock.read(new Date(dt * 1000));
    const time = timeOfDay(moment);
    const isLight = minutesOfTime(time) >= daylight.from && minutesOfTime(time) <= daylight.to;
    if (isoDay(moment) !== date || !isLight) return [];
    return [{ clouds: clouds?.all, windSpeed: wind?.speed, text: timeText(time) }];
  });
  function confirm() {
    dispatch(actions.setUpsertPayload({ ...write, body: { ...write.body, timeSlot: slot } }));
    NavigationService.goBack();
  }
  function changeDate(day: string) {
    setPickedDay(day);
    // The hours are carried over to the new day: a pick of 10:00 stays selected if that day offers
    // a slot starting at 10:00, and otherwise no tile is selected.
    setPicked(picked && { ...picked, date: day });
  }

  return (
    <PageFrame
      title={translate('SMART_ENERGY.SCENARIO.SLOT')}
      subtitle={translate('SMART_ENERGY.SCENARIO.SLOT_DESCRIPTION')}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          isDisabled: !slot,
          disabledReason: translate('SCHEDULES.CHOOSE_TIME'),
          onPress: confirm,
          testID: 'confirm-slot',
        },
      }}
    >
      <EcoSlotSchedule
        now={now}
        days={days}
        date={date}
        onChangeDate={changeDate}
        slots={slots}
        slot={slot}
        onChange={setPicked}
      />
      {slot && !!cycleDuration && <Typography variant="body_md_regular">{endText(slot, cycleDuration)}</Typography>}
      {forecast.length > 0 && <WeatherForecast title={translate('SMART_ENERGY.SCENARIO.WEATHER')} data={forecast} />}
      {forecast.length === 0 && status !== 'loading' && (
        <Typography variant="body_sm_regular">{translate('SMART_ENERGY.SCENARIO.NO_WEATHER')}</Typography>
      )}
    </PageFrame>
  );
}

/** The hours within which a scenario's program may start, beside the weather of that day. */
export function CycleStartSlotScreen() {
  const write = useAppSelector(selectors.getUpsertPayload);
  if (write) return <SlotOf write={write} />;
  return (
    <PageFrame
      title={translate('SMART_ENERGY.SCENARIO.SLOT')}
      status="empty"
      emptyState={{ illustrationName: 'NO_SCHEDULES', title: translate('SMART_ENERGY.NO_PROGRAM_TITLE') }}
    />
  );
}
