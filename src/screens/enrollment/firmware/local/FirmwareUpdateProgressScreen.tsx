/*
 * Lists the completed steps of an update with their times, below a card with the overall progress.
 * Both come from the same activity list in the store, so they can't disagree. The page closes
 * itself once the update stops running, which uncovers the page with the result.
 */
import { useIsFocused } from '@react-navigation/native';
import { Box } from '@/_shared/design-system/components/Box';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { UpdateSign } from '@/generated/icons/firmware';
import { FirmwareDownloadCard } from './FirmwareDownloadCard';
import { progressOf } from './model/updateSteps';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';

const { selectors } = firmwareUpdateSlice;

/** The steps that a running update has completed. The previous page shows the result. */
export function FirmwareUpdateProgressScreen() {
  const activities = useAppSelector(selectors.getActionList);
  const isRunning = useAppSelector(selectors.getFirmwareUpdateLoader);
  const isFocused = useIsFocused();
  // The last activity decides both values: after END_DOWNLOAD the card shows 40 per cent and the
  // joining step as its title. An empty list gives 0 and the checking step.
  const { percentage, next } = progressOf(activities);
  // Going back acts on whatever page is on top, so this waits for focus; otherwise it could close
  // a different page.
  useWhen(isFocused && !isRunning, NavigationService.goBack);

  // Each row uses its action as the key, so a step must be listed only once per attempt. The
  // section is left out while nothing has been completed.
  return (
    <PageFrame title={translate('ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE')}>
      <FirmwareDownloadCard iconName={UpdateSign} title={translate(next)} percentageOfCompletion={percentage} />
      {activities.length > 0 && (
        <PageSection title={translate('LOCAL_UPDATE.ACTIVITIES')}>
          <List.Item>
            {activities.map(({ action, timestamp }) => (
              <Box key={action} paddingHorizontal={16} paddingVertical={12}>
                <Typography variant="body_sm_regular">{dateText(timestamp, { timeStyle: 'medium' })}</Typography>
                <Typography variant="body_md_bold">{translate(action)}</Typography>
              </Box>
            ))}
          </List.Item>
        </PageSection>
      )}
    </PageFrame>
  );
}
