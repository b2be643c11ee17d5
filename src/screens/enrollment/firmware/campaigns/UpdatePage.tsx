import { createElement, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppSelector } from '@/app/core/hooks';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { TickMark } from '@/generated/icons/firmware';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { appliancePictureOf } from '@/media/icons/appliancePictures';
import { configSlice } from '@/services/configuration/state/configSlice';
import { InfiniteLoader } from './InfiniteLoader';

const IconImage = (props: ImageProps) => <Image {...props} resizeMode="contain" style={styles.image} />;

interface ApplianceIconProps {
  type?: string;
  brand?: string;
  seriesVersion?: string;
  size: number;
}

/** The brand's picture of an appliance, or the generic drawing for types without one. */
function ApplianceIcon({ type, brand, seriesVersion, size }: ApplianceIconProps) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const cabinet = getAssetByKey('GLOBAL.GENERALS.NURSINGCABINET', assets)?.assetPath;
  if (type === 'NC' && cabinet) return <IconImage source={{ uri: cabinet }} />;
  const picture = appliancePictureOf(type, brand, undefined, seriesVersion);
  return picture ? (
    createElement(picture, { width: size, height: size, viewBox: '0 0 60 60' })
  ) : (
    <ApplianceDrawing type={type} size={size} isStill />
  );
}

interface UpdatePageProps {
  title: string;
  description: string;
  /** The ring turns while something goes on, and has a tick when all is well. */
  mark?: 'busy' | 'done';
  button?: ButtonRecord;
  children?: ReactNode;
}

/** The open appliance in a ring, and how its firmware stands. */
export function UpdatePage({ title, description, mark, button, children }: UpdatePageProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const { applianceTypeName, brand, seriesVersion } = useApplianceRecord() ?? {};
  return (
    <PageFrame title={translate('APPLIANCE_SETTINGS.FIRMWARE')} buttons={button && { buttonPrimary: button }}>
      <View style={styles.picture}>
        <InfiniteLoader
          key={mark}
          start={mark === 'busy'}
          size={184}
          width={6}
          primaryColor={colors.kuv_sem_color_indicator_primary}
          secondaryColor="transparent"
          showCircleBackGround
        >
          <ApplianceIcon type={applianceTypeName} brand={brand} seriesVersion={seriesVersion} size={112} />
        </InfiniteLoader>
        {mark === 'done' && (
          <View style={[styles.badge, { borderColor: colors.kuv_sem_color_surface_low }]}>
            <TickMark />
          </View>
        )}
      </View>
      <Spoken text={`${title}\n${description}`} role="status" style={styles.texts}>
        <Typography variant="title_md" headingLevel={2} textAlign="center">
          {title}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
          {description}
        </Typography>
      </Spoken>
      {children}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  image: { height: 88, aspectRatio: 1 },
  picture: { alignSelf: 'center', marginTop: 32 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 61,
    height: 61,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 31,
    borderWidth: 5,
    backgroundColor: '#45B643',
  },
  texts: { gap: 4 },
});
