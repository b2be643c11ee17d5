/*
 * Warns that the plan being edited takes the place of an active one, and names that one's program
 * both on screen and as spoken text.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { programTitle } from '../../forms/model/stepValues';

/** An appliance has one plan at most. */
export function ReplacedPlanNote({ programName }: { programName: string | undefined }) {
  // An undefined or empty name means nothing is replaced.
  if (!programName) return null;
  const description = translate('SMART_ENERGY.PLAN.REPLACES', { program: programTitle(programName) });
  return (
    <Spoken text={description}>
      <InfoBox.Standalone type="warning" description={description} />
    </Spoken>
  );
}
