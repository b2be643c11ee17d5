import { Item } from '@/_shared/design-system/components/items/Item';
import { timeOfDay, timeText } from '@/app/core/dates';
import { timeZone } from '@/app/core/timeZone';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { homeClock } from '../model/homeClock';

interface ZoneSwitchProps<Zone> {
  /** That of the stored plan: an offset as UTC minus local time in minutes, or a name. */
  stored: Zone;
  value: Zone | undefined;
  onChange: (zone: Zone) => void;
  isWaiting?: boolean;
}

const phonesLike = <Zone extends number | string>(stored: Zone) =>
  (typeof stored === 'string' ? timeZone() : new Date().getTimezoneOffset()) as Zone;

/** It names the time there, as hardly anybody knows the offset of their home. */
function ZoneSwitch<Zone extends number | string>({ stored, value, onChange, isWaiting }: ZoneSwitchProps<Zone>) {
  const now = new Date(usePresentMinute());
  const { zone, read } = homeClock(value, now);
  return (
    <Item.Semantic
      title={translate('SCHEDULES.PHONE_ZONE')}
      description={zone && translate('SCHEDULES.OTHER_ZONE', { time: timeText(timeOfDay(read(now))) })}
      leadingIcon={{ iconMonochromeName: 'icon.cross.time' }}
      interactionType="toggle"
      isSelected={!zone}
      state={isWaiting ? 'waiting' : undefined}
      onPress={() => onChange(zone ? phonesLike(stored) : stored)}
      testID="phone-zone"
    />
  );
}

/**
 * The row that lets the times of a stored plan follow the phone's time zone; null if they do. Only its person knows
 * whether they are away, or whether the plan was made while they were.
 */
export const phoneZoneRow = <Zone extends number | string>({
  stored,
  ...row
}: Omit<ZoneSwitchProps<Zone>, 'stored'> & { stored: Zone | undefined }) =>
  stored !== undefined && homeClock(stored).zone ? <ZoneSwitch stored={stored} {...row} /> : null;
