/*
 * Shows the members of a group and, below them, either its program or the weather forecast of its
 * lead unit, depending on the selected tab.
 */
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { translate } from '@/app/core/translate';
import { DashboardContents } from '../../model/acCardEnums';
import { ForecastCard } from '../../weather/ForecastCard';
import { GroupMembers } from './GroupMembers';
import { GroupProgramCard } from './GroupProgramCard';
import type { GroupProps } from './GroupProps';

/**
 * The labels are keys, so they are translated at each render.
 */
const tabs = [
  { value: DashboardContents.indoor, label: 'AC.DASHBOARD.INDOOR' },
  { value: DashboardContents.outdoor, label: 'AC.DASHBOARD.OUTDOOR' },
];

export function AcGroupBody(group: GroupProps) {
  // Kept in this component, so the indoor tab is selected again after each mount. Only the
  // selected card is mounted.
  const [selected, setSelected] = useState<DashboardContents>(DashboardContents.indoor);
  return (
    <>
      <GroupMembers />
      <SegmentedControl
        accessibilityLabel={translate('AC.DASHBOARD.TABS')}
        segments={tabs.map(({ value, label }) => ({ value, label: translate(label) }))}
        value={selected}
        onChange={setSelected}
      />
      {selected === DashboardContents.outdoor ? (
        <ForecastCard macAddress={group.lead} isGroup />
      ) : (
        <GroupProgramCard {...group} />
      )}
    </>
  );
}
