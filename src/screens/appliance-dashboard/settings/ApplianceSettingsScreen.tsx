/*
 * Shows the settings of whatever the dashboard is open on, in sections of rows that
 * useSettingSections supplies. HeldSettingItem renders each row by its kind. Notes about reach and
 * a missing command dictionary are added around the sections when they apply.
 */
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { ProgramsNote } from '../components/ProgramsNote';
import { ReachNotes } from '../components/ReachNotes';
import { useReach } from '../components/useReach';
import { getDashboardSubject, type DashboardSubject } from '../frame/state/dashboardSubject';
import { HeldSettingItem } from './components/HeldSettingItem';
import { useSettingSections } from './components/useSettingSections';

function Settings({ subject }: { subject: DashboardSubject }) {
  const { family, sections } = useSettingSections(subject);
  const reach = useReach();
  // Asked of single appliances only; a group or a probe never gets this note.
  const lacksDictionary = useAppSelector((state) => subject.kind === 'appliance' && !getActiveApplianceCommands(state));
  // Rows with a name are taken as settings of the appliance itself. Without any, its reach makes
  // no difference here and the notes on it are left out.
  const setsAppliance = sections.flat().some((row) => 'name' in row);
  return (
    <PageFrame
      title={translate('DASHBOARD_FRAME.SETTINGS')}
      status={family.status === 'loading' || family.status === 'failed' ? family.status : undefined}
      onRetry={family.status === 'failed' ? family.retry : undefined}
    >
      <Box gap={16}>
        {setsAppliance && <ReachNotes macAddress={subject.id} reach={reach} />}
        {sections.map((rows) => (
          <List.Item key={rows[0]?.title}>
            {rows.map((row) => (
              <HeldSettingItem key={row.title} row={row} />
            ))}
          </List.Item>
        ))}
        {lacksDictionary && <ProgramsNote macAddress={subject.id} />}
      </Box>
    </PageFrame>
  );
}

/** The settings of the open appliance, group of air conditioners or cooking probe. */
export function ApplianceSettingsScreen() {
  const subject = useAppSelector(getDashboardSubject, shallowEqual);
  // The key remounts the settings when the subject changes, so an open drawer or other local state
  // isn't carried over to the next one.
  return subject && <Settings key={subject.id} subject={subject} />;
}
