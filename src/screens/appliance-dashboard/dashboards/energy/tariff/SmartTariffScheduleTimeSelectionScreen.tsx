/*
 * Lets the person choose when a program should run and shows the resulting run among the prices. A
 * tile either returns to the cheapest hours or opens a drawer for the times, whose confirmed value
 * becomes the page's choice. The run is always derived from the choice and the present minute,
 * never stored. Confirming hands the choice, not the run, to the scheduling page.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { timeOfDay } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Run } from '@/scheduling/delayed-start/model/timing';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { choiceText } from '../model/choiceText';
import { getScheduleTypeOptions, runOfChoice, type TimeChoice } from '../model/tariffChoice';
import { RunOnTariff } from './RunOnTariff';
import { TariffTimeDrawer } from './TariffTimeDrawer';
import { WithTariff, type TariffPageProps } from './WithTariff';

/**
 * The step that `timesAround` rounds to. A run from 10:07 to 11:20 becomes 10:00 to 11:30. With 30
 * spare minutes the end is 11:50, which rounds up to 12:00. A missing end counts as a quarter
 * after the start.
 */
const QUARTER_MS = 15 * MINUTE_MS;

/**
 * The initial times of the wheels: the run, rounded outwards to quarters of an hour. A range needs an extra step, as
 * runs move with the current time.
 */
const timesAround = ({ start, end = start + QUARTER_MS }: Pick<Run, 'start' | 'end'>, spareMinutes: number) => ({
  start: timeOfDay(Math.floor(start / QUARTER_MS) * QUARTER_MS),
  end: timeOfDay(Math.ceil((end + spareMinutes * MINUTE_MS) / QUARTER_MS) * QUARTER_MS),
});

function Page({ info, toDelay, tariff, choice: given }: TariffPageProps) {
  const now = usePresentMinute();
  // The route's choice is only the initial value. Later changes stay on this page until they are
  // confirmed.
  const [choice, setChoice] = useState(given);
  // Stays set after the drawer closes, so the drawer remains mounted and only its visibility
  // changes.
  const [asked, setAsked] = useState<TimeChoice>();
  const [isAsking, setIsAsking] = useState(false);
  // Shared with the drawer, so a time is judged there by the same rule as on this page.
  const runOf = (tried: TimeChoice | undefined) => runOfChoice(tried, toDelay.timing, tariff, now);
  const run = runOf(choice);

  function ask(type: TimeChoice['type'] | 'CHEAPEST') {
    // The cheapest hours are expressed by having no choice, so there is no time to ask for.
    if (type === 'CHEAPEST') return setChoice(undefined);
    // Opening the selected type again starts from its own times. Another type starts from the
    // present run, or from now if there is none, so the wheels begin near what the chart shows.
    setAsked(
      choice?.type === type
        ? choice
        : { type, ...timesAround(run ?? { start: now }, type === 'RANGE' ? toDelay.timing.step : 0) },
    );
    setIsAsking(true);
  }

  const title = translate('SMART_SOLAR.SMART_TARIFF.SET_TIME_SECTION_TITLE');
  return (
    <>
      <PageFrame
        title={translate('SMART_SOLAR.SMART_TARIFF.TITLE')}
        buttons={{
          buttonPrimary: {
            label: translate('GLOBALS.GENERAL.CONFIRM'),
            isDisabled: !run,
            disabledReason: translate('SMART_SOLAR.SMART_TARIFF.TOO_SHORT'),
            // The next page calculates the run again, as the present minute may have moved on.
            onPress: () => NavigationService.navigate(Screen.SmartTariffScheduleWashing, { info, choice }),
            testID: 'confirm-time',
          },
        }}
      >
        <OneChoice<TimeChoice['type'] | 'CHEAPEST'>
          layout="tiles"
          accessibilityLabel={title}
          choices={[
            { value: 'CHEAPEST', label: translate('SMART_SOLAR.SMART_TARIFF.CHEAPEST') },
            ...getScheduleTypeOptions().map(({ value, title: label }) => ({ value, label })),
          ]}
          value={choice?.type ?? 'CHEAPEST'}
          onChange={ask}
        />
        <PageSection title={title}>
          <Typography variant="body_md_regular">{choiceText(choice)}</Typography>
          <RunOnTariff run={run} tariff={tariff} />
        </PageSection>
      </PageFrame>
      {asked && (
        <TariffTimeDrawer
          isVisible={isAsking}
          value={asked}
          tariff={tariff}
          runOf={runOf}
          onConfirm={setChoice}
          onClose={() => setIsAsking(false)}
        />
      )}
    </>
  );
}

/** Selects a start time, an end time, or a range in which the cheapest hours are used. */
export const SmartTariffScheduleTimeSelection = () => (
  <WithTariff params={useKuvRoute<'SmartTariffScheduleTimeSelection'>().params} Page={Page} />
);
