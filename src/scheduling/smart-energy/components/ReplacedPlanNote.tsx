import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';
import { programTitle } from '../../forms/model/stepValues';

/** An appliance has one plan at most. */
export const ReplacedPlanNote = ({ programName }: { programName: string | undefined }) =>
  !!programName && (
    <InfoBox.Standalone
      type="warning"
      description={translate('SMART_ENERGY.PLAN.REPLACES', { program: programTitle(programName) })}
    />
  );
