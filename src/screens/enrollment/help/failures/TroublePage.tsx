import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { EnrollmentPage, type EnrollmentPageProps } from '../../components/EnrollmentPage';
import { failureTexts } from '../../components/failureTexts';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import { failures } from '../../model/failures';

interface TroublePageProps extends Pick<EnrollmentPageProps, 'primary' | 'secondary' | 'ghost' | 'children'> {
  errorCode: EnrollmentErrorCode;
  /** Replaces the error's own picture. */
  picture?: ReactNode;
}

/** An error page with a small picture, so that the help below is visible without scrolling. */
export const TroublePage = ({ errorCode, picture, children, ...buttons }: TroublePageProps) => (
  <EnrollmentPage {...failureTexts({ errorCode })} {...buttons}>
    <Box alignItems="center">{picture ?? <Illustration name={failures[errorCode].illustrationName} size="lg" />}</Box>
    {children}
  </EnrollmentPage>
);
