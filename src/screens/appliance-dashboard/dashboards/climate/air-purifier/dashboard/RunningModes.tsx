/*
 * Offers the running modes as a radio group and sends the chosen one to the appliance. Reported
 * parameters and the pending setting together give each card its look. A press either sends the
 * mode at once or first opens one of two overlays: a question while the diffuser runs, or an
 * explanation of sleep mode. Both overlays end in the same send function, and a change that failed
 * is reported below the cards.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { FailedChange } from '@/_shared/design-system/components/lists/FailedChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { diffuserLevelOf } from '../model/diffuserLevels';
import { modeLookOf, runningModes, type RunningMode } from '../model/runningModes';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';
import { RunningModeCard } from './RunningModeCard';
import { SleepModeModal } from './SleepModeModal';

const SLEEP_HINT = 'airPurifierSleepMode';
const modes: readonly RunningMode[] = ['auto', 'max', 'sleep'];

/** The three modes, with the questions before a mode is started. */
export function RunningModes() {
  const dispatch = useAppDispatch();
  const disabledReason = useOutOfReachReason();
  const machMode = useParameter('machMode');
  const onOffStatus = useParameter('onOffStatus');
  const chosen = useSetting('machMode');
  const isDiffusing = !!diffuserLevelOf(useParameter('aromaStatus'));
  const knowsSleepMode = useAppSelector((state) => popupsSlice.selectors.getPopup(state, SLEEP_HINT));
  // The mode is kept when the dialog is hidden, because the description names a mode on each
  // render. 'auto' only fills that place until the first question is asked.
  const [asked, setAsked] = useState<{ visible: boolean; buttonPressed: RunningMode }>({
    visible: false,
    buttonPressed: 'auto',
  });
  const [isExplainingSleep, setIsExplainingSleep] = useState(false);

  // This is the value sent to the appliance, not the name of a mode, so it is compared with the
  // index in runningModes. It is set only while a change is waiting.
  const pendingMode = chosen.state === 'waiting' ? chosen.value : undefined;
  const lookOf = (mode: RunningMode) =>
    modeLookOf(mode, { machMode, onOffStatus, isConnected: !disabledReason, pendingMode });
  const send = (mode: RunningMode) => dispatch(airPurifierSlice.actions.sendAPmodality(mode));
  // The order of the checks matters. The active mode is ignored, then a running diffuser leads to
  // its question, and only without one can sleep lead to its explanation. So a press opens at most
  // one overlay.
  function press(mode: RunningMode) {
    if (lookOf(mode) === 'active') return;
    if (isDiffusing) setAsked({ visible: true, buttonPressed: mode });
    else if (mode === 'sleep' && !knowsSleepMode) setIsExplainingSleep(true);
    else send(mode);
  }

  return (
    <>
      <Box
        flexDirection="row"
        gap={8}
        accessibilityRole="radiogroup"
        accessibilityLabel={translate('AP.DASHBOARD.MODES')}
      >
        {modes.map((mode) => (
          <RunningModeCard
            key={mode}
            mode={mode}
            look={lookOf(mode)}
            isPending={runningModes[mode].index === pendingMode}
            disabledReason={disabledReason}
            onCardPress={() => press(mode)}
          />
        ))}
      </Box>
      {chosen.state === 'failed' && <FailedChange />}
      <QuestionDialog
        isVisible={asked.visible}
        title={translate('AP.AROMA_MODAL.CHANGE_MODE')}
        description={translate('AP.AROMA_MODAL.CHANGE_MODE_SUBTITLE', {
          mode: translate(runningModes[asked.buttonPressed].title),
        })}
        button={{ label: translate('AP.AROMA_MODAL.CHANGE_MODE_CONFIRM') }}
        onAnswer={(isConfirmed) => {
          // Both answers hide the dialog, but only a confirmation sends the mode that was pressed.
          setAsked({ ...asked, visible: false });
          if (isConfirmed) send(asked.buttonPressed);
        }}
      />
      {isExplainingSleep && (
        <SleepModeModal
          onClose={() => setIsExplainingSleep(false)}
          onStart={(isUnderstood) => {
            // The hint is put away only when sleep is started with the box ticked. Closing the
            // popup leaves it to appear again.
            if (isUnderstood) dispatch(popupsSlice.actions.hidePopup(SLEEP_HINT));
            send('sleep');
          }}
        />
      )}
    </>
  );
}
