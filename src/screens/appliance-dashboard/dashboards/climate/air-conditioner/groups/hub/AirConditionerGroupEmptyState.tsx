/*
 * Shown in place of the list when there are no groups: a picture, an explanation and a button to
 * create the first one. It keeps no state and leaves the decision whether a group can be created
 * to its parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';

interface AirConditionerGroupEmptyStateProps {
  onPressAddNewGroup: () => void;
  /** The translated reason why no group can be created. */
  obstacle?: string;
}

export function AirConditionerGroupEmptyState({ onPressAddNewGroup, obstacle }: AirConditionerGroupEmptyStateProps) {
  const picture = useAssetPicture('AC.GROUP.EMPTY_STATE');
  // A non-empty `obstacle` both disables the button and is given as the reason. The button has the
  // same `testID` as the one above the list, which is possible because the parent shows either
  // this view or the list.
  return (
    <Box alignItems="center" gap={24} paddingVertical={16}>
      <Picture source={picture} resizeMode="contain" width={288} height={192} borderRadius={16} />
      <Typography variant="body_md_regular" textAlign="center">
        {translate('AC.GROUP_DASHBOARD.GROUPS_EMPTY_STATE_DESCRIPTION')}
      </Typography>
      <Box>
        <Button.Action
          label={translate('AC.GROUP_DASHBOARD.GROUPS_EMPTY_STATE_CTA').toLocaleUpperCase()}
          isDisabled={!!obstacle}
          disabledReason={obstacle}
          onPress={onPressAddNewGroup}
          testID="new-group"
        />
      </Box>
    </Box>
  );
}
