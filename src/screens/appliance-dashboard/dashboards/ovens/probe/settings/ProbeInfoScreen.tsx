/*
 * Shows a probe's battery level, pairing day and ID, and lets its person remove it. The remove
 * button only opens the question dialog; remove runs after a confirmed answer, leaves the page and
 * then dispatches the removal. Any other answer just closes the dialog.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { dayText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NO_VALUE, withUnit } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import { goHome } from '@/app/frame/navigation/goHome';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { useBatteryLevel, useOpenProbeId } from '../components/useProbe';
import { Clipboard } from '../help/Clipboard';
import { probeName } from '../model/probeName';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';
import { getActiveProbeEnrollmentDate } from '../state/activeProbe';

export function ProbeInfoScreen() {
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  const today = useToday();
  // Looked up by the store's active probe id, and undefined if the list of appliances lacks that
  // probe.
  const enrollmentDate = useAppSelector(getActiveProbeEnrollmentDate);
  // The selector returns a boolean, so other changes to the paired probes don't render the page
  // again. If the probe isn't paired, the page gets no buttons.
  const isPaired = useAppSelector((state) => probeSelectors.getPairedProbes(state).some((probe) => probe.id === id));
  const batteryLevel = useBatteryLevel(id);
  const [isAsked, setIsAsked] = useState(false);

  // The removal also deletes the probe's settings and reports from the store, so it must run only
  // after a confirmed answer.
  function remove() {
    // Going home comes first, so that leaving is requested before the data that this page reads is
    // deleted.
    goHome();
    dispatch(probeActions.removePairedProbe(id));
  }

  // The page's button and the dialog's confirm button share this label.
  const label = translate('PROBE.INFO.REMOVE');
  return (
    <PageFrame
      title={probeName(id)}
      buttons={
        isPaired ? { buttonPrimary: { label, variant: 'dangerPrimary', onPress: () => setIsAsked(true) } } : undefined
      }
    >
      <Box alignItems="center">
        <ApplianceDrawing type="SP" state="idle" size={145} />
      </Box>
      <List.Item>
        <Item.Inline title={translate('PROBE.BATTERY')} feedback={withUnit(batteryLevel, '%')} />
        <Item.Inline title={translate('PROBE.INFO.PAIRED_ON')} feedback={dayText(enrollmentDate, today) || NO_VALUE} />
      </List.Item>
      <Clipboard label={translate('PROBE.INFO.ID')} value={id.toUpperCase()} />
      <QuestionDialog
        isVisible={isAsked}
        title={translate('PROBE.INFO.REMOVE_TITLE')}
        description={translate('PROBE.INFO.REMOVE_DESCRIPTION')}
        button={{ label, variant: 'dangerPrimary' }}
        onAnswer={(isConfirmed) => (isConfirmed ? remove() : setIsAsked(false))}
      />
    </PageFrame>
  );
}
