/*
 * Draws one selectable card for each probe in the store's status list and, after them, a card for
 * cooking without a probe, all in one radio group. It keeps no state of its own: a press reports
 * the new answers through `change`, and the cards are marked from `chosen`. If the list is empty,
 * the troubleshooting steps follow the group.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ProbeTroubleshootingSteps } from '../../../ovens/probe/help/ProbeTroubleshootingSteps';
import { getProbeStatusList } from '../../../ovens/state/ovenFacts';
import type { Answers } from '../model/choices';
import { ChoiceCard } from '../step/ChoiceCard';
import { withoutProbe } from '../step/probeChoices';
import { ProbeCard } from './ProbeCard';

interface ProbeStatusListSectionProps {
  chosen: Answers;
  change: (answers: Answers) => void;
}

/**
 * Each press passes `probe` and `idProbe` together, so choosing no probe also clears the
 * identifier chosen before. As long as `probe` is undefined, the strict comparison with false
 * leaves the last card unmarked.
 */
export function ProbeStatusListSection({ chosen, change }: ProbeStatusListSectionProps) {
  const probeStatusList = useAppSelector(getProbeStatusList);
  return (
    <Box gap={16}>
      <Box gap={10} accessibilityRole="radiogroup">
        {probeStatusList.map((probe, place) => (
          <ProbeCard
            key={probe.idProbe}
            probe={probe}
            title={translate('PROBE.OVEN.NAME', { number: place + 1 })}
            isSelected={probe.idProbe === chosen.idProbe}
            onPress={() => change({ probe: true, idProbe: probe.idProbe })}
          />
        ))}
        <ChoiceCard
          choice={withoutProbe()}
          isSelected={chosen.probe === false}
          onPress={() => change({ probe: false, idProbe: undefined })}
        />
      </Box>
      {probeStatusList.length === 0 && <ProbeTroubleshootingSteps />}
    </Box>
  );
}
