/*
 * Shows a proposal in one of two ways, depending on the reach of the appliance. Normally the
 * children are drawn inside `WithProgram`, which gets the name of the proposed program. With
 * 'CONTENTS_ONLY' the children are left out, and a page of its own lists the settings and the
 * advice for setting the appliance by hand.
 */
import type { ReactNode } from 'react';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import type { SuggestedCycle } from '@/services/model/records/guidedCooking';
import { formattedDurationForMW } from '../../../ovens/model/cookDurations';
import { cookingSettings, type Setting } from '../../../ovens/options/model/cookingSettings';
import { settingIcons } from '../../../ovens/options/settingIcons';
import { WithProgram } from '../../../ovens/programs/detail/WithProgram';
import { cookingSuggestion } from '../../../ovens/programs/model/cookingSuggestion';
import { GuidedPage, type GuidedPageProps } from '../step/GuidedPage';
import { Advice } from './Advice';
import { SpecialProgramCard } from './SpecialProgramCard';

/**
 * `food`, `flow` and `progress` are used only by the page for setting by hand.
 */
interface IfStartableProps extends Pick<GuidedPageProps, 'flow' | 'progress'> {
  cycle: SuggestedCycle;
  food: string | undefined;
  children: ReactNode;
}

const line = (setting: Setting, value: string) => ({
  icon: settingIcons[setting],
  label: translate(cookingSettings[setting].title),
  value,
});

/**
 * Only a fraction leaves a remainder: 1.5 % 1 is 0.5 and takes the format for microwaves, while 90
 * % 1 is 0 and is shown in hours and minutes.
 */
const timeText = (minutes: number) => (minutes % 1 ? formattedDurationForMW(minutes) : hoursAndMinutes(minutes));

/** Appliances without a connection are set by hand, so the proposal has no start button. */
export function IfStartable({ cycle, food, children, ...page }: IfStartableProps) {
  const { prName = '', temperature, power, preheating, programTime, suggestions } = cycle;
  if (useReach() !== 'CONTENTS_ONLY')
    return <WithProgram selectedProgram={{ command: { programName: prName } }}>{children}</WithProgram>;
  // A setting that is missing or 0 gets no line. The `!!` matters, because the card leaves out
  // only the value false and would try to draw a 0.
  return (
    <GuidedPage {...page} title={translate('GUIDED.PROPOSAL')} description={translate('GUIDED.BY_HAND')}>
      <SpecialProgramCard
        food={food}
        title={translate(prName)}
        lines={[
          !!temperature && line('TEMPERATURE', temperatureText(temperature)),
          !!power && line('POWER', withUnit(power, 'W')),
          !!preheating && line('PREHEAT', translate('MW.EVERYDAY_COOKING.PREHEATING_ON')),
          !!programTime && line('DURATION', timeText(programTime)),
        ]}
      />
      <Advice parts={cookingSuggestion({ suggestionsParamsMW: { ...suggestions } })} />
    </GuidedPage>
  );
}
