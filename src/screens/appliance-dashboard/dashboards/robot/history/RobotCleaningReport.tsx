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
  /** Undefined if the program isn't known. */
  onAgain: (() => void) | undefined;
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
export function RobotCleaningReport({ report, onAgain }: RobotCleaningReportProps) {
  const { programName = 'RVC.HISTORY.TITLE', isComplete, parameters } = report;
  const info = <InfoRows report={report} />;
  return (
    <PageFrame
      title={translate(programName)}
      subtitle={
        isComplete === undefined ? undefined : translate(isComplete ? 'RVC.REPORT.COMPLETE' : 'RVC.REPORT.STOPPED')
      }
      buttons={
        onAgain && {
          buttonPrimary: { label: translate('RVC.REPORT.AGAIN'), onPress: onAgain, testID: 'clean-again' },
        }
      }
    >
      {parameters ? <ContentSwitch first="INFO" INFO={info} OPTIONS={<Rows rows={optionRows(parameters)} />} /> : info}
    </PageFrame>
  );
}
