import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { EnrollmentPage, type EnrollmentPageProps } from '../../components/EnrollmentPage';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import { failures, failureTexts } from '../../model/failures';

interface TroublePageProps extends Pick<EnrollmentPageProps, 'primary' | 'secondary' | 'ghost' | 'children'> {
  errorCode: EnrollmentErrorCode;
  /** In place of the failure's own. */
  picture?: ReactNode;
}

/** Says what has failed. Its picture is small, so that the help below it is seen. */
export const TroublePage = ({ errorCode, picture, children, ...buttons }: TroublePageProps) => (
  <EnrollmentPage {...failureTexts({ errorCode })} {...buttons}>
    <Box alignItems="center">{picture ?? <Illustration name={failures[errorCode].illustrationName} size="lg" />}</Box>
    {children}
  </EnrollmentPage>
);
