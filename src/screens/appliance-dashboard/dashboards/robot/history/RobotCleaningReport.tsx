/*
 * Shows one cleaning report as rows of facts, with a single button supplied by the caller. If the
 * report has parameters, a switch offers the options next to the general information, otherwise
 * only the information is shown.
 */
import { List } from '@/_shared/design-system/components/items/List';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { CleaningReport } from '@/services/model/records/cleaningReports';
import { ContentSwitch } from '../programs/ContentSwitch';
import { infoRows, optionRows } from './model/reportFacts';

interface RobotCleaningReportProps {
  report: CleaningReport;
  button: ButtonRecord;
}

/**
 * Titles are text keys and also the React keys, so they mustn't repeat within a list. The texts
 * are already translated.
 */
const Rows = ({ rows }: { rows: readonly { icon: AnyIcon; title: string; text: string }[] }) => (
  <List.Item>
    {rows.map(({ icon, title, text }) => (
      <Item.Info key={title} title={translate(title)} description={text} leadingIcon={{ iconMonochromeName: icon }} />
    ))}
  </List.Item>
);

/** The report of a finished cleaning. */
export function RobotCleaningReport({ report, button }: RobotCleaningReportProps) {
  // Without a program name the history's title is used. An undefined isComplete gives no subtitle,
  // as neither "complete" nor "stopped" is known.
  const { programName = 'RVC.HISTORY.TITLE', isComplete, parameters } = report;
  const info = <Rows rows={infoRows(report, useToday())} />;
  return (
    <PageFrame
      title={translate(programName)}
      subtitle={
        isComplete === undefined ? undefined : translate(isComplete ? 'RVC.REPORT.COMPLETE' : 'RVC.REPORT.STOPPED')
      }
      buttons={{ buttonPrimary: button }}
    >
      {parameters ? <ContentSwitch first="INFO" INFO={info} OPTIONS={<Rows rows={optionRows(parameters)} />} /> : info}
    </PageFrame>
  );
}
