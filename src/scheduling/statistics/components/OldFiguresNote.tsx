/*
 * Warns that the figures may be outdated and offers a retry; while `isOld` is false it renders
 * nothing.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';

export const OldFiguresNote = ({ isOld, retry }: { isOld: boolean; retry: () => void }) =>
  isOld && (
    <InfoBox.Standalone
      description={translate('STATISTICS.MAY_BE_OLD')}
      button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: retry }}
    />
  );
