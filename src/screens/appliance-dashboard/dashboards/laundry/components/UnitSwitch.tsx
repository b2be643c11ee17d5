import { useEffect } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { LaundryUnit } from '@/appliances/model/laundryUnits';
import { showUnit } from '../laundryThunks';

/** Selects a unit of a laundry centre. On unmount the selection is reset, so that its card shows the running unit. */
export function UnitSwitch({ macAddress, unit }: { macAddress: string; unit: LaundryUnit }) {
  const dispatch = useAppDispatch();
  // A notification can open the dashboard for the other unit.
  useEffect(() => dispatch(showUnit(macAddress, unit)), [dispatch, macAddress, unit]);
  useEffect(() => () => dispatch(showUnit(macAddress, undefined)), [dispatch, macAddress]);

  return (
    <SegmentedControl
      accessibilityLabel={translate('LAUNDRY.UNIT.TITLE')}
      segments={(['WM', 'TD'] as const).map((value) => ({ value, label: translate(`LAUNDRY.UNIT.${value}`) }))}
      value={unit}
      onChange={(chosen) => dispatch(showUnit(macAddress, chosen))}
    />
  );
}
