/*
 * Shows the running diffuser session and asks before stopping it. The level found for the reported
 * `aromaStatus` decides everything: without one nothing is drawn, and the sanitising one adds a
 * warning below the row. A yes only dispatches the change; the row stays until no level is found
 * any more.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { PurifierAroma, PurifierStop } from '@/generated/icons/airPurifier';
import { IconListRow } from '../components/IconListRow';
import { diffuserLevelOf, SANITISING_LEVEL } from '../model/diffuserLevels';
import { airPurifierSlice } from '../state/airPurifierSlice';

/** The running diffuser session, with a button that stops it. */
export function AromaSession({ isDisabled }: { isDisabled: boolean }) {
  const dispatch = useAppDispatch();
  const level = diffuserLevelOf(useParameter('aromaStatus'));
  // Neither a missing time nor 0 minutes is shown; the row then has no subtitle.
  const minutes = numberOf(useParameter('aromaTimeLeft'));
  // Reset below during rendering, which React allows for a component's own state. The check of
  // `isAsking` there keeps it from rendering endlessly.
  const [isAsking, setIsAsking] = useState(false);
  // Closes the question when the session ends, so that it doesn't reappear with the next one.
  if (!level && isAsking) setIsAsking(false);
  // Has to stay after the hooks, since React needs them to run in the same order on every render.
  if (!level) return null;

  // The ground changes along with the row's text: white text on a coloured ground, or dark grey on
  // white while disabled.
  return (
    <>
      <Box
        backgroundColor={isDisabled ? legacy.solidWhite : legacy.veniceBlu}
        borderRadiusKey="kuv_sem_border_radius_lg"
        paddingHorizontal={16}
      >
        <IconListRow
          title={translate('AP.DASHBOARD.AROMA_SESSION', { level: translate(level.title) })}
          subtitle={minutes ? translate('AP.DASHBOARD.TIME_LEFT', { time: hoursAndMinutes(minutes) }) : undefined}
          icon={PurifierAroma}
          rightIcon={PurifierStop}
          accessibilityHint={translate('AP.AROMA_MODAL.END_SESSION')}
          disabledButton={isDisabled}
          onPress={() => setIsAsking(true)}
        />
        <QuestionDialog
          isVisible={isAsking}
          title={translate('AP.AROMA_MODAL.CHANGE_MODE')}
          description={translate('AP.AROMA_MODAL.END_SESSION_SUBTITLE')}
          button={{ label: translate('AP.AROMA_MODAL.END_SESSION') }}
          cancelLabel={translate('AP.AROMA_MODAL.KEEP_RUNNING')}
          onAnswer={(isConfirmed) => {
            // Closes the question for either answer, also when the session keeps running.
            setIsAsking(false);
            if (isConfirmed) dispatch(airPurifierSlice.actions.setAromaDiffuserParam({ value: '' }));
          }}
        />
      </Box>
      {level.value === SANITISING_LEVEL.value && (
        <InfoBox.Standalone
          type="warning"
          description={translate('AP.RUNNING_MODE.DIFFUSER_INFO_DESCRIPTION_QBREVIA')}
        />
      )}
    </>
  );
}
