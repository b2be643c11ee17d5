/*
 * Lays out a program's page from its props alone: the heart in the header, the buttons, and the
 * switch between options and description. It keeps no state and reads no store, so the caller
 * supplies texts that are ready to show and handles the presses.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { ContentSwitch } from './ContentSwitch';

export const programDetailsStatus = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;

interface RobotProgramDetailsProps {
  title: string;
  description: string;
  /** Empty for the whole home. */
  rooms: string;
  /** "Active" means that the program is running. */
  status: keyof typeof programDetailsStatus;
  /**
   * Comes as a finished element, so this page needs to know nothing about cleaning options.
   */
  options: ReactNode;
  buttons: PageFrameProps['buttons'];
  /**
   * Chooses between the filled heart with the label for removing and the outlined one with the
   * label for keeping.
   */
  isFavourite: boolean;
  onHeartPress: () => void;
}

/** The page of a robot's program, with its options and its description. */
export function RobotProgramDetails(props: RobotProgramDetailsProps) {
  const { title, description, rooms, status, options, buttons, isFavourite, onHeartPress } = props;
  // While the program is running, the subtitle says so and the rooms aren't shown. The same flag
  // sets the drawing to 'working'.
  const isActive = status === programDetailsStatus.ACTIVE;
  return (
    <PageFrame
      title={title}
      subtitle={isActive ? translate('RVC.PROGRAM.ACTIVE') : rooms}
      action={{
        iconMonochromeName: isFavourite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline',
        accessibilityLabel: translate(isFavourite ? 'FAVOURITES.REMOVE_FAVOURITE' : 'APPLIANCE_DASHBOARD.KEEP'),
        onPress: onHeartPress,
      }}
      buttons={buttons}
    >
      <ContentSwitch
        first="OPTIONS"
        OPTIONS={options}
        INFO={
          <Box alignItems="center" gap={16}>
            <ApplianceDrawing type="RVC" state={isActive ? 'working' : 'idle'} size={176} />
            <Typography variant="body_md_regular" textAlign="center">
              {description}
            </Typography>
          </Box>
        }
      />
    </PageFrame>
  );
}
