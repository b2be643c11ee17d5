/*
 * Edits a draft of the reported eco settings and sends it to the active heat pump as one command.
 * The reported values fill the page, ecoProblem checks the draft, and ecoParameters turns it into
 * what setAwParameters dispatches. If eco mode is in force, questionOf supplies a question to
 * confirm; otherwise it returns undefined.
 */
import { SettingsPage } from '@/_shared/blocks/settings-page/SettingsPage';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ReachNotice } from '../ReachNotice';
import { setAwParameters } from '../setAwParameters';
import { useModesInForce } from '../useModesInForce';
import { ecoParameters, ecoProblem, ecoSections } from './model/ecoMode';
import { useEcoMode } from './useReported';

/** Sets the daily hours of the energy-saving mode. */
export function EcoPage() {
  const dispatch = useAppDispatch();
  const { ecoModeStatus } = useModesInForce();
  // Saving sends sterilizationMode '0' whether eco mode is switched on or off, so the page shows a
  // notice while sterilisation is on. A missing value is not '1' and shows none.
  const isSterilizing = useParameter('sterilizationMode') === '1';
  return (
    <SettingsPage
      title={translate('ATW.ECO_MODE.NAME')}
      subtitle={translate('ATW.ECO_MODE.SUBTITLE')}
      sections={ecoSections}
      saved={useEcoMode()}
      problemOf={ecoProblem}
      questionOf={() =>
        ecoModeStatus
          ? {
              title: 'PROGRAMS.ATW.ECO_MODE.ON_GOING_TITLE',
              description: 'PROGRAMS.ATW.ECO_MODE.ON_GOING_DESCRIPTION',
              confirmLabel: 'AC.PROGRAM_DETAIL.APPLY',
              cancelLabel: 'PROGRAMS.ATW.ECO_MODE.IGNORE_CHANGES',
              isCancelReset: true,
            }
          : undefined
      }
      send={(values) => dispatch(setAwParameters(ecoParameters(values)))}
    >
      <ReachNotice />
      <PagePicture name="heat-pump-eco" />
      {isSterilizing && <InfoBoxStandalone description={translate('ATW.ECO_MODE.ENDS_STERILISATION')} />}
    </SettingsPage>
  );
}
