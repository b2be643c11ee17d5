import { List } from '@/_shared/design-system/components/items/List';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { CleaningReport } from '@/services/model/records/cleaningReports';
import { ContentSwitch } from '../programs/ContentSwitch';
import { infoRows, optionRows } from './model/reportFacts';

interface RobotCleaningReportProps {
  report: CleaningReport;
  onAgain: () => void;
}

function InfoRows({ report }: { report: CleaningReport }) {
  return <Rows rows={infoRows(report, useToday())} />;
}

const Rows = ({ rows }: { rows: readonly { icon: AnyIcon; title: string; text: string }[] }) => (
  <List.Item>
    {rows.map(({ icon, title, text }) => (
      <Item.Info key={title} title={translate(title)} description={text} leadingIcon={{ iconMonochromeName: icon }} />
    ))}
  </List.Item>
);

/** The report of a finished cleaning. */
export const RobotCleaningReport = ({ report, onAgain }: RobotCleaningReportProps) => (
  <PageFrame
    title={translate(report.programName)}
    subtitle={translate(report.isComplete ? 'RVC.REPORT.COMPLETE' : 'RVC.REPORT.STOPPED')}
    buttons={{ buttonPrimary: { label: translate('RVC.REPORT.AGAIN'), onPress: onAgain, testID: 'clean-again' } }}
  >
    <ContentSwitch first="INFO" INFO={<InfoRows report={report} />} OPTIONS={<Rows rows={optionRows(report)} />} />
  </PageFrame>
);
