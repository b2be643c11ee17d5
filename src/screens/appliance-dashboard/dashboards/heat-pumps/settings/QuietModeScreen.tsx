/*
 * Edits both quiet slots and sends only what differs from the reported values. The same reported
 * values fill the page and serve as the baseline for the check, the question and the command, so
 * these agree on what has changed. An unchanged draft has the problem NO_CHANGE.
 */
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ReachNotice } from '../ReachNotice';
import { setAwParameters } from '../setAwParameters';
import { useModesInForce } from '../useModesInForce';
import { quietChanges, quietNames, quietProblem, quietQuestion, quietSections } from './model/quietMode';
import { useReported } from './useReported';

/** Sets two daily time slots in which the heat pump runs quietly. */
export function QuietModeScreen() {
  const dispatch = useAppDispatch();
  const reported = useReported(quietNames);
  // Tells quietQuestion whether turbo or quiet mode is on; without either of them it asks nothing.
  const inForce = useModesInForce();
  return (
    <SettingsPage
      title={translate('ATW.QUIET_MODE.TITLE')}
      subtitle={translate('ATW.QUIET_MODE.SUBTITLE')}
      sections={quietSections}
      saved={reported}
      problemOf={(values) => quietProblem(values, reported)}
      questionOf={(values) => quietQuestion(quietChanges(values, reported), { reported, ...inForce })}
      send={(values) => dispatch(setAwParameters(quietChanges(values, reported)))}
    >
      <ReachNotice />
      <PagePicture name="heat-pump-quiet" />
    </SettingsPage>
  );
}
