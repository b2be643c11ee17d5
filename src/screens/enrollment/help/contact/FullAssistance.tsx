/*
 * Adds messaging and the report to the plain contacts. Each of the two buttons appears only once
 * its hook allows it, so the block can grow while the settings load.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Assistance } from './Assistance';
import { Entry } from './diagnostic';
import { useCanReport } from './useContacts';
import { useMessagingSupport } from './useMessagingSupport';

/**
 * Passes no address, so the report describes the appliance being enrolled.
 */
const report = () => NavigationService.navigate('ReportEnrollmentIssueForm');

/** The contacts after a failure, including those that send diagnostic data. */
export function FullAssistance({
  title = 'SUPPORT.CONTACTS.TITLE',
  entry = Entry.CONNECTION,
}: {
  title?: string;
  entry?: string;
}) {
  const onMessaging = useMessagingSupport(entry);
  const canReport = useCanReport();
  return (
    <Assistance
      title={title}
      description="ENROLLMENT_COMMON.add_appliance_error.assistance_subtitle"
      onMessaging={onMessaging}
      onReport={canReport ? report : undefined}
    />
  );
}
