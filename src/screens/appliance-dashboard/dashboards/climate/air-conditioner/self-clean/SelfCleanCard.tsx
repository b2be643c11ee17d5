/*
 * Offers the self-cleaning programs that the unit has, starts the chosen one and, while one is
 * running, shows the time left and a button to stop it. What the card shows depends on the store:
 * first whether the programs are known, then whether any of them cleans, then whether cleaning is
 * under way. The programs, the cleaning state and the last cycle are read for the active unit, the
 * rest by address, so macAddress must be the active unit's.
 */
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { momentText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { AcSelfClean } from '@/generated/icons/airConditioner';
import { ProgramsNote } from '../../../../components/ProgramsNote';
import { stopAirConditioner } from '../airConditionerPower';
import { DetailCard } from '../components/DetailCard';
import { SelfCleanProgramEnum } from '../model/acProgramNames';
import { useAcStart } from '../programs/useAcStart';
import { getIsSelfCleaning, getLastSelfClean } from '../state/selfClean';

/** Starts the active unit's self-cleaning, and shows its progress. */
export function SelfCleanCard({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const today = useToday();
  const programs = useAppSelector(getStartProgram);
  const isCleaning = useAppSelector(getIsSelfCleaning);
  const lastCycle = useAppSelector(getLastSelfClean);
  // A missing value becomes NaN, which fails the check for more than 0 below, so the card then
  // shows no time.
  const minutesLeft = Number(useParameter('remainingTimeMM', macAddress));
  const mustWait = useMustWait(macAddress);
  // Keeps the order of the enum, whatever the order in the unit's own definitions. The first one
  // is the default.
  const offered = Object.values(SelfCleanProgramEnum).filter((name) => programs?.[name]);
  // Stays undefined until the user picks a segment, so the default can still follow the programs
  // once they're loaded.
  const [chosen, setChosen] = useState<SelfCleanProgramEnum>();
  // The last fallback only gives the hook below a name while nothing is offered. Hooks have to run
  // on every render, so they come before the early returns.
  const programName = chosen ?? offered[0] ?? SelfCleanProgramEnum.SELF_CLEAN;
  const { start, button } = useAcStart(macAddress, programName);

  // Unknown programs lead to a note, whereas known programs without any self-cleaning hide the
  // card.
  if (!programs) return <ProgramsNote macAddress={macAddress} />;
  if (offered.length === 0) return null;

  if (isCleaning) {
    const left =
      minutesLeft > 0 ? translate('AC.SELF_CLEAN.TIME_LEFT', { time: hoursAndMinutes(minutesLeft) }) : undefined;
    return (
      <DetailCard isHighlighted icon={AcSelfClean} title={translate('AC.STATE.MAINTENANCE')} subtitle={left}>
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate('AC.SELF_CLEAN.STOP')}
          isLoading={mustWait('stopProgram')}
          onPress={() => dispatch(stopAirConditioner(macAddress))}
          testID="stop-self-clean"
        />
      </DetailCard>
    );
  }

  // The choice appears only with two or more programs. The empty object passed to start holds no
  // selection, so the program runs with the unit's current values as far as it allows them.
  return (
    <DetailCard
      icon={AcSelfClean}
      title={translate('AC.SELF_CLEAN.TITLE')}
      subtitle={
        lastCycle
          ? translate('AC.SELF_CLEAN.LAST_CYCLE', { time: momentText(lastCycle, today) })
          : translate('AC.SELF_CLEAN.NO_CYCLE')
      }
    >
      {offered.length > 1 && (
        <SegmentedControl
          accessibilityLabel={translate('AC.SELF_CLEAN.TITLE')}
          segments={offered.map((value) => ({ value, label: translate(value) }))}
          value={programName}
          onChange={setChosen}
        />
      )}
      <Typography variant="body_md_regular">{translate(`${programName}_DESCRIPTION`)}</Typography>
      <Button.Action
        {...button}
        isFullWidth
        label={translate('AC.SELF_CLEAN.START')}
        onPress={() => start({})}
        testID="start-self-clean"
      />
    </DetailCard>
  );
}
