/*
 * Lays out a page that explains a need: header, title, description, picture, then whatever the
 * caller adds, with one button. The page translates the texts itself and leaves all behaviour to
 * the button it is given.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import type { ProactivePictureName } from '../model/pictures';
import { ProactivePicture } from '../ProactivePicture';

/**
 * The part of the page that is plain data, kept apart from the button and the children.
 */
export interface ConsentTexts {
  /** Text keys. */
  header?: string;
  /**
   * The title and the description are keys as well. A text that is already translated would go
   * through translate a second time.
   */
  title: string;
  description: string;
  picture: ProactivePictureName;
}

interface ConsentPageProps extends ConsentTexts {
  /**
   * Goes into the frame's secondary slot; the page sets no primary button.
   */
  button: ButtonRecord;
  /**
   * Appears below the picture.
   */
  children?: ReactNode;
}

/** Explains what a feature needs, and asks for it with one button. */
export function ConsentPage(props: ConsentPageProps) {
  const { header = 'REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE', title, description, picture, button, children } = props;
  return (
    <PageFrame title={translate(header)} buttons={{ buttonSecondary: button }}>
      <Box gap={8}>
        <SectionTitle variant="title_lg">{translate(title)}</SectionTitle>
        <Typography variant="body_md_regular">{translate(description)}</Typography>
      </Box>
      <ProactivePicture name={picture} height={240} />
      {children}
    </PageFrame>
  );
}
