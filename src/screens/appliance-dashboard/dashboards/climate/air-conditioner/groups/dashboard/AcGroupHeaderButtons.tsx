/*
 * Renders a row with a schedule button and, while the group's status is WORKING, a compact
 * end-time button beside it. The schedule button is limited to half of the row, and this limit
 * also holds when it stands alone.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import { EndTimeButton } from '../../dashboard/EndTimeButton';
import type { StateInfo } from '../model/groupState';
import type { GroupStatus } from '../model/GroupStatus';

interface AcGroupHeaderButtonsProps {
  /**
   * May be missing. The schedule button then stays enabled, and otherwise the subtitle doubles as
   * the reason why it is disabled.
   */
  stateInfo?: StateInfo;
  groupStatus: GroupStatus;
  onPressSchedule: () => void;
}

export const AcGroupHeaderButtons = ({ stateInfo, groupStatus, onPressSchedule }: AcGroupHeaderButtonsProps) => (
  <Box alignSelf="stretch" flexDirection="row" alignItems="flex-start" justifyContent="center" gap={8}>
    <Box flexGrow={1} maxWidth="50%">
      <Button.Action
        isFullWidth
        size="sm"
        variant="secondary"
        iconMonochromeName="icon.cross.schedule"
        label={translate('WH_CMD&CTRL.COMMANDS.SCHEDULE')}
        isDisabled={stateInfo?.disableButtons}
        disabledReason={stateInfo?.subtitle}
        onPress={onPressSchedule}
        testID="Schedule"
      />
    </Box>
    {groupStatus === 'WORKING' && (
      <Box flexGrow={1} flexShrink={1}>
        <EndTimeButton isCompact />
      </Box>
    )}
  </Box>
);
