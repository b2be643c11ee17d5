/*
 * Shows the drawer that fits the request's type and reports the choice through one `onSelect`.
 * Units and dates are handled here, and any other type falls through to the drawer for positions.
 */
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { DrawerType, type DrawerRequest } from '../model/drawers';
import { getUnit } from '../model/getUnit';
import { PositionDrawer } from './PositionDrawer';

interface DrawerSelectProps {
  macAddress: string;
  request: DrawerRequest;
  isVisible: boolean;
  /** A newly created position is passed with the type `INVENTORY`, like any other. */
  onSelect: (type: DrawerType, value: string) => void;
  onClose: () => void;
}

/** The drawer for choosing a unit, a position or a date. */
export function DrawerSelect({ macAddress, request: { type, selectedValue }, onSelect, ...drawer }: DrawerSelectProps) {
  const today = useToday();

  if (type === DrawerType.UNIT) {
    return (
      <ChoiceDrawer
        {...drawer}
        title={translate('REF.SMART_INVENTORY.UNIT')}
        layout="tiles"
        choices={getUnit().map(({ name, symbol }) => ({ value: symbol, label: translate(name) }))}
        value={selectedValue}
        onConfirm={(symbol) => onSelect(type, symbol)}
      />
    );
  }
  if (type === DrawerType.DATE) {
    const first = isoDay(today);
    // Items write dates with slashes, the drawer with hyphens, so they're converted on the way in
    // and back on the way out. A missing or empty date starts at today.
    const day = selectedValue?.replaceAll('/', '-') || first;
    // An expired item must still show its date. If today is 2030-05-10 and the item's date is
    // 2030/05/01, `earliest` becomes 2030-05-01; otherwise it's today. These strings compare in
    // date order because year, month and day have fixed widths. The latest day is 2040-12-31.
    return (
      <DateDrawer
        {...drawer}
        title={translate('REF.INVENTORY.EXPIRATION_DATE_OPTION_TITLE')}
        value={day}
        earliest={day < first ? day : first}
        latest={`${today.getFullYear() + 10}-12-31`}
        onConfirm={(chosen) => onSelect(type, chosen.replaceAll('-', '/'))}
      />
    );
  }
  return (
    <PositionDrawer
      {...drawer}
      macAddress={macAddress}
      request={{ type, selectedValue }}
      onConfirm={(id) => onSelect(DrawerType.INVENTORY, id)}
    />
  );
}
