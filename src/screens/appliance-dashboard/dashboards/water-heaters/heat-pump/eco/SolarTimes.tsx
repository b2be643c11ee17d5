/*
 * Shows the days, the hours and the time zone of a solar plan as rows, and lets the user change
 * them. The component holds no copy of the plan: a confirmed drawer or a new time zone goes to
 * `onChange` as a whole plan, and the rows change once the parent passes that back in. Its own
 * state is just the id of the open drawer.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import { emptySchedulingInfo } from '@/scheduling/model/schedulingInfo';
import { RepeatDrawer } from '@/scheduling/smart-energy/drawers/RepeatDrawer';
import { TimeRangeDrawer } from '@/scheduling/smart-energy/drawers/TimeRangeDrawer';
import { planRepeatText, windowOfForm, windowText } from '@/scheduling/smart-energy/model/planForm';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { SolarPlan } from '../model/solarPlan';

/**
 * Both loops below read this table, so a row and its drawer share an id: pressing TIME_RANGE sets
 * `open` to that id, which makes the matching drawer visible. The id also ends the translation key
 * and serves as the test ID.
 */
const rows = [
  {
    id: 'REPEAT',
    icon: 'icon.cross.calendar',
    Drawer: RepeatDrawer,
    valueOf: (plan: SolarPlan) => planRepeatText(plan),
  },
  {
    id: 'TIME_RANGE',
    icon: 'icon.cross.schedule',
    Drawer: TimeRangeDrawer,
    valueOf: (plan: SolarPlan) => windowText(windowOfForm(plan)),
  },
] as const;

interface SolarTimesProps {
  heater: ApplianceRecord;
  plan: SolarPlan;
  onChange: (plan: SolarPlan) => void;
}

/** Sets the days and hours in which solar energy may heat the water. */
export function SolarTimes({ heater, plan, onChange }: SolarTimesProps) {
  const [open, setOpen] = useState<string>();
  const options = useAppSelector((state) => configSlice.selectors.getAllSmartGridOptions(state)?.[heater.macAddress]);
  return (
    <>
      <List.Item>
        {rows.map(({ id, icon, valueOf }) => (
          <Item.Semantic
            key={id}
            title={translate(`AC.PROGRAM_SCHEDULE.${id}`)}
            description={valueOf(plan)}
            leadingIcon={{ iconMonochromeName: icon }}
            interactionType="navigation"
            onPress={() => setOpen(id)}
            testID={id}
          />
        ))}
        {phoneZoneRow({
          stored: options?.scheduledCommand?.timezone,
          value: plan.timezone,
          // The callback gets a whole plan, so the spread keeps the days and hours that this row
          // doesn't know.
          onChange: (timezone) => onChange({ ...plan, timezone }),
        })}
      </List.Item>
      {rows.map(({ id, Drawer }) => (
        <Drawer
          key={id}
          drawer={{
            isVisible: open === id,
            title: translate(`AC.PROGRAM_SCHEDULE.${id}`),
            // Closing just hides the drawer and leaves the plan alone, as changes arrive through
            // `onConfirm`.
            onClose: () => setOpen(undefined),
          }}
          form={{ ...emptySchedulingInfo(new Date()), ...plan }}
          appliance={heater}
          commands={undefined}
          onConfirm={({ changes }) => onChange({ ...plan, ...changes })}
        />
      ))}
    </>
  );
}
