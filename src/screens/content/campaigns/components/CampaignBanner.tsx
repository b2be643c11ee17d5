import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { CodeToCopy } from '../../promotions/components/CodeToCopy';
import { colorsOf } from '../bannerBasics';
import { getBannerTexts, getLoaderColors } from '../model/bannerDetail';
import type { CampaignActivation, CampaignContent, CampaignManager } from '../model/Campaign';
import { openLinkToAppOrWebsite } from '../openLinkToAppOrWebsite';
import { BannerLoader } from './BannerLoader';
import { NumberedPoint } from './NumberedPoint';
import { useClaim } from './useClaim';

export interface CampaignBannerProps {
  manager: CampaignManager;
  content: CampaignContent;
  sendActivateCampaign: (activation: CampaignActivation) => void;
}

/** A coupon: what it gives, how it's claimed, and then its code. It wants the whole width of the screen. */
export function CampaignBanner({ manager, content, sendActivateCampaign }: CampaignBannerProps) {
  const { detail, slug } = content;
  const { claimed, isLoading, hasFailed, noteTry } = useClaim(manager.id);
  const isActive = manager.isActive || !!claimed;
  const { title, subtitle } = getBannerTexts(detail, manager.isActive, !!claimed);
  const { btnBackgroundColor, btnTextColor } = colorsOf({ ...manager, isActive }, content);

  function confirm() {
    if (isActive) return void openLinkToAppOrWebsite(manager.shopAppUrl, manager.shopWebsiteUrl);
    noteTry();
    sendActivateCampaign({ slug, idCampaignManager: manager.id });
  }
  return (
    <Box gap={24}>
      <Box gap={16} paddingHorizontal={16}>
        <Box flexDirection="row" gap={16}>
          <Box flex={1} gap={12} justifyContent="space-between">
            <Typography variant="title_sm" headingLevel={2} color={theme.colors['blue-100']} style={styles.head}>
              {detail.headText}
            </Typography>
            <Picture source={contentPicture('offer', detail.headImg)} width={72} height={72} borderRadius={12} />
          </Box>
          <Picture source={contentPicture('pet', detail.petImg)} width="50%" height={168} borderRadius={16} />
        </Box>
        <Typography variant="body_md_regular">{detail.description}</Typography>
        <Typography variant="body_md_bold">{detail.subDescription}</Typography>
        {detail.points.map((text, index) => (
          <NumberedPoint key={text} number={index + 1} text={text} isActive={index === (isActive ? 1 : 0)} />
        ))}
      </Box>
      {isLoading ? (
        <BannerLoader colors={getLoaderColors(detail.loaderColor1, detail.loaderColor2)} />
      ) : (
        <Box gap={8} padding={24} style={{ backgroundColor: btnBackgroundColor }}>
          <Typography variant="title_sm" textAlign="center" color={btnTextColor}>
            {title}
          </Typography>
          {!!subtitle && (
            <Typography variant="body_md_regular" textAlign="center" color={btnTextColor}>
              {subtitle}
            </Typography>
          )}
          {!!claimed?.code && <CodeToCopy code={claimed.code} />}
        </Box>
      )}
      <Box gap={16} paddingHorizontal={16}>
        {hasFailed && (
          <InfoBox.Standalone
            type="warning"
            title={translate('CAMPAIGNS.FAILED_TITLE')}
            description={translate('CAMPAIGNS.FAILED')}
          />
        )}
        <ActionButton
          isFullWidth
          isLoading={isLoading}
          label={translate(isActive ? 'CAMPAIGNS.TO_SHOP' : 'CAMPAIGNS.CLAIM')}
          onPress={confirm}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ head: { fontStyle: 'italic' } });
