/*
 * Puts together the settings of eco mode: a switch between its two kinds, the solar plan if that
 * kind is selected, and the time slots. The slots are shown for both kinds, since they apply in
 * addition to a solar plan. The section keeps no state; each part reports its own piece of the
 * draft, which the parent merges.
 */
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isR9 } from '../../model/heaterModels';
import { ecoPlacesOf } from '../../model/ecoSlots';
import type { EcoKind, ModeDraft } from '../model/ModeDraft';
import { EcoTimes } from './EcoTimes';
import { SolarTimes } from './SolarTimes';

/**
 * The values are also part of the text keys, as in `HPWH.MODE_SETTINGS.TIMES`, and their order is
 * that of the segments.
 */
const kinds: readonly EcoKind[] = ['TIMES', 'SMART_SOLAR'];

interface EcoSectionProps {
  heater: ApplianceRecord;
  draft: ModeDraft;
  /**
   * Gets only the changed field. The parent must merge it into the draft, or the other kind's
   * times would be lost on switching.
   */
  onChange: (changed: Partial<ModeDraft>) => void;
  /** Whether the linked energy provider uses solar energy. */
  hasSolar: boolean;
}

/** The times of eco mode. */
export function EcoSection({ heater, draft, onChange, hasSolar }: EcoSectionProps) {
  const title = translate('HPWH.MODE_SETTINGS.ECO_TITLE');
  // Without solar energy only the switch is hidden: a draft that is already `SMART_SOLAR` still
  // shows its plan. The limits of the slots depend on the heater: as many as it has places for, in
  // steps of 60 minutes for an R9 and 5 for the others.
  return (
    <>
      {hasSolar && (
        <PageSection title={title}>
          <SegmentedControl
            accessibilityLabel={title}
            segments={kinds.map((value) => ({ value, label: translate(`HPWH.MODE_SETTINGS.${value}`) }))}
            value={draft.ecoKind}
            onChange={(ecoKind) => onChange({ ecoKind })}
          />
        </PageSection>
      )}
      {draft.ecoKind === 'SMART_SOLAR' && (
        <>
          <SolarTimes heater={heater} plan={draft.solarPlan} onChange={(solarPlan) => onChange({ solarPlan })} />
          <PageSection title={translate('HPWH.MODE_SETTINGS.ALSO')}>
            <Box paddingHorizontal={12}>
              <Typography variant="body_sm_regular">{translate('HPWH.MODE_SETTINGS.ALSO_DESCRIPTION')}</Typography>
            </Box>
          </PageSection>
        </>
      )}
      <EcoTimes
        plan={draft.ecoPlan}
        kind={draft.ecoKind}
        onChange={(ecoPlan) => onChange({ ecoPlan })}
        maxSlots={ecoPlacesOf(heater).length}
        minuteStep={isR9(heater) ? 60 : 5}
      />
    </>
  );
}
