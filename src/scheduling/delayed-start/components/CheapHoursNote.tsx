import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import type { CheapHours } from '../model/cheapHours';
import type { Run } from '../model/timing';
import { barSpan } from '../tariff/model/barSpan';
import { SmartTariffTimeBar } from '../tariff/SmartTariffTimeBar';
import { Remark } from './Remark';

interface Props {
  cheap: CheapHours;
  run: Run;
  /** Left out where no cheap hour is in reach. */
  onMove?: () => void;
}

/** Where a run lies among the cheap hours, and the way back into them. */
export function CheapHoursNote({ cheap, run, onMove }: Props) {
  const isCheap = cheap.isCheap(run.start);
  return (
    <>
      <SmartTariffTimeBar timeSlots={cheap.slots} span={barSpan(run.start, run.end)} />
      <Remark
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
