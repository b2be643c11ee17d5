/*
 * Asks for a start, an end or a range on time wheels and shows the effect on the hourly prices at
 * once. Each turn of a wheel yields a new complete choice, which is passed to `runOf`. Its run is
 * drawn as a span on the price bar, and a missing run becomes the drawer's problem text. The value
 * reaches the page through `onConfirm`.
 */
import { useState } from 'react';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { Box } from '@/_shared/design-system/components/Box';
import { useSettledPress } from '@/_shared/design-system/components/button/useSettledPress';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { AlertWithIcon } from '@/_shared/kuv-ui/components/rows/AlertWithIcon';
import { ButtonTextPill } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPill';
import { minutesOfTime, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { Run } from '@/scheduling/delayed-start/model/timing';
import { barSpan } from '@/scheduling/delayed-start/tariff/model/barSpan';
import { fromNow } from '@/scheduling/delayed-start/tariff/model/timeSlots';
import { SmartTariffTimeBar } from '@/scheduling/delayed-start/tariff/SmartTariffTimeBar';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { TariffHour } from '@/services/configuration/model/Configuration';
import { getScheduleTypeOptions, type TimeChoice } from '../model/tariffChoice';

interface Props {
  isVisible: boolean;
  value: TimeChoice;
  tariff: readonly TariffHour[];
  /**
   * Returns undefined if the program doesn't fit the choice.
   */
  runOf: (choice: TimeChoice) => Run | undefined;
  onConfirm: (choice: TimeChoice) => void;
  onClose: () => void;
}

/**
 * Edits one side of the choice at a time and leaves the other as it was. For a range of 10:00 to
 * 12:30 in step 2, the wheels show 12:30, and turning them to 13:00 reports 10:00 to 13:00.
 */
function Wheels({ tried, onChange }: { tried: TimeChoice; onChange: (choice: TimeChoice) => void }) {
  // Only a range has two steps. For the other types the side follows from the type alone.
  const [step, setStep] = useState<1 | 2>(1);
  const { press: openStep } = useSettledPress(setStep);
  // A range whose end isn't later than its start runs into the next day, and a note says so. From
  // 22:00 to 06:00 that is 360 <= 1320 minutes. Equal times count as the next day too.
  const isRange = tried.type === 'RANGE';
  // Also the key of the wheels, so changing sides mounts new ones that start at the other time.
  const side = tried.type === 'FINISH' || (isRange && step === 2) ? 'end' : 'start';
  const pill = (key: string, time: string) => `${translate(key)} ${timeText(time)}`;
  return (
    <>
      {isRange && (
        <Box flexDirection="row" gap={8}>
          <ButtonTextPill selected iconName="checkmark" onPress={() => openStep(1)}>
            {pill('GLOBALS.GENERAL.START_AT', tried.start)}
          </ButtonTextPill>
          <ButtonTextPill
            selected={step === 2}
            iconName={step === 2 ? 'checkmark' : undefined}
            onPress={() => openStep(2)}
            testID="range-end"
          >
            {pill('GLOBALS.GENERAL.FINISH_AT', tried.end)}
          </ButtonTextPill>
        </Box>
      )}
      <TimeWheels
        key={side}
        value={tried[side]}
        minuteStep={15}
        onChange={(time) => onChange({ ...tried, [side]: time })}
      />
      {isRange && minutesOfTime(tried.end) <= minutesOfTime(tried.start) && (
        <AlertWithIcon iconName="info-circle" iconStyle={{ color: colors.veniceBlu }}>
          {translate('SMART_SOLAR.SMART_TARIFF.ENDS_NEXT_DAY')}
        </AlertWithIcon>
      )}
    </>
  );
}

/** Sets a time or a range, with the hourly prices below. */
export function TariffTimeDrawer({ tariff, runOf, ...drawer }: Props) {
  // Taken from the given value, not from the one being tried. As the key of `Wheels` it makes
  // another type begin at step 1 again.
  const { type } = drawer.value;
  // The price slots and the span are both placed relative to this minute. With different times the
  // span would lie over the wrong hours.
  const now = usePresentMinute();
  return (
    <OptionDrawer
      {...drawer}
      title={getScheduleTypeOptions().find(({ value }) => value === type)?.title ?? ''}
      problemOf={(tried) => (runOf(tried) ? undefined : translate('SMART_SOLAR.SMART_TARIFF.TOO_SHORT'))}
    >
      {(chosen, onChange) => {
        // The given value is shown as long as the drawer has no chosen one.
        const tried = chosen ?? drawer.value;
        // Without a run the bar still shows the prices, only without a span.
        const run = runOf(tried);
        return (
          <>
            <Typography variant="body_md_bold">{translate(`SMART_SOLAR.SMART_TARIFF.ASK.${type}`)}</Typography>
            <Wheels key={type} tried={tried} onChange={onChange} />
            <SmartTariffTimeBar timeSlots={fromNow(tariff, now)} span={run && barSpan(run.start, run.end, now)} />
          </>
        );
      }}
    </OptionDrawer>
  );
}
