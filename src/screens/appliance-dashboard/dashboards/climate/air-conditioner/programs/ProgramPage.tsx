/*
 * Puts the header above a framed page with the group's details, the caller's notes, the settings
 * and a tip, in that order. It keeps no state: the caller owns the selection and the buttons, and
 * props that aren't used here pass on to `ProgramSettings`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { NavigationService } from '@/app/core/NavigationService';
import { AcTutorialsType } from '../../tutorials/AcTutorialsType';
import { AcTips } from '../components/AcTips';
import { AcGroupDetailsSection } from './AcGroupDetailsSection';
import { AirConditionerProgramHeader } from './AirConditionerProgramHeader';
import { ProgramSettings } from './ProgramSettings';

/**
 * Derived from the props of `ProgramSettings`, so a prop added there can be passed to this page
 * without further changes.
 */
interface ProgramPageProps extends ComponentProps<typeof ProgramSettings>, Pick<PageFrameProps, 'buttons'> {
  /**
   * Having a name is also what marks the program as a favourite in the header.
   */
  favouriteName?: string;
  onHeartPress?: () => void;
  /** Notes and dialogs, rendered above the settings. */
  children?: ReactNode;
}

/** The page for editing and starting a program, for a unit or a group. */
export const ProgramPage = ({ buttons, favouriteName, onHeartPress, children, ...settings }: ProgramPageProps) => (
  <>
    <AirConditionerProgramHeader
      navigateBack={NavigationService.goBack}
      addToFavorite={onHeartPress}
      isFavorite={!!favouriteName}
    />
    <UnderHeaderContext value>
      <PageFrame buttons={buttons}>
        <AcGroupDetailsSection programName={settings.programName} favouriteName={favouriteName} />
        {children}
        <ProgramSettings {...settings} />
        <AcTips type={AcTutorialsType.PROGRAM_DETAIL} />
      </PageFrame>
    </UnderHeaderContext>
  </>
);
