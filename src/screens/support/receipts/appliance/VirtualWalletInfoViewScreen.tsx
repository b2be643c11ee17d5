import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';

/** What an appliance's receipt is good for. */
export const VirtualWalletInfoViewScreen = () => (
  <PageFrame
    buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: NavigationService.goBack } }}
  >
    <Typography variant="title_md" textAlign="center" headingLevel={1}>
      {translate('RECEIPTS.INFO.TITLE')}
    </Typography>
    <Picture source={{ uri: packagedAddress('RECEIPT_WALLET_INFO') }} height={220} borderRadius={16} />
    <Typography variant="body_md_regular">{translate('RECEIPTS.INFO.DESCRIPTION')}</Typography>
  </PageFrame>
);
