/*
 * Shows a run against the tariff's time slots and says in words whether it is cheap. The bar and
 * the remark follow from the run passed in; the button only calls `onMove`, and the parent then
 * passes another run.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import type { CheapHours } from '../model/cheapHours';
import type { Run } from '../model/timing';
import { barSpan } from '../tariff/model/barSpan';
import { SmartTariffTimeBar } from '../tariff/SmartTariffTimeBar';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { StartRemark } from './StartRemark';

interface Props {
  cheap: CheapHours;
  run: Run;
  /** Undefined if no cheap hour can be reached. */
  onMove?: () => void;
}

/** Tells whether a run is in the cheap hours, with a button that moves it there. */
export function CheapHoursNote({ cheap, run, onMove }: Props) {
  const now = usePresentMinute();
  // Only the start is tested. The end matters just for the bar's span, so a run that begins in a
  // cheap hour is called cheap wherever it ends.
  const isCheap = cheap.isCheap(run.start);
  return (
    <>
      <SmartTariffTimeBar timeSlots={cheap.slots} span={barSpan(run.start, run.end, now)} />
      <StartRemark
        icon={isCheap ? 'icon.cross.eco' : 'icon.cross.info'}
        text={translate(isCheap ? 'DELAYED_START.IN_CHEAP_HOURS' : 'DELAYED_START.OUTSIDE_CHEAP_HOURS')}
      />
      {!isCheap && onMove && (
        <Button.Action
          size="sm"
          variant="secondary"
          label={translate('DELAYED_START.TO_CHEAP_HOURS')}
          onPress={onMove}
        />
      )}
    </>
  );
}
