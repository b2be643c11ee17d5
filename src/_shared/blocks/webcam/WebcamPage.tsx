import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { usePackagedPictures } from '@/media/pictures/usePackagedPictures';
import { WebcamTextBlock } from './WebcamTextBlock';

interface WebcamPageProps {
  title: string;
  /** The picture's URL, or that of a bundled one. It's shown uncropped. */
  uri?: string;
  caption?: string;
  action?: { iconMonochromeName: AnyIcon; accessibilityLabel: string; onPress: () => void };
  /** `WebcamButton`s, spread along the foot. */
  footer?: ReactNode;
  /** Shown instead of the picture: a spinner, or why there is none. */
  children?: ReactNode;
}

interface LatestPictureProps {
  uri: string;
  source: ImageSourcePropType;
  title: string;
}

/**
 * Android empties a view that gets another picture, before that has been loaded. So each has its own view, and the
 * former one stays until then.
 */
function LatestPicture({ uri, source, title }: LatestPictureProps) {
  const latest = { uri, source };
  const [loaded, setLoaded] = useState(latest);
  const shown = loaded.uri === uri ? [latest] : [loaded, latest];
  return shown.map((each) => (
    <Image
      key={each.uri}
      source={each.source}
      resizeMode="contain"
      fadeDuration={0}
      onLoad={() => setLoaded(each)}
      // Better none than an old one that passes for the latest.
      onError={() => setLoaded(each)}
      style={webcamScreenStyles.picture}
      {...(each === latest && { accessibilityLabel: title, testID: 'webcam-picture' })}
    />
  ));
}

/** A black page for one picture from inside an appliance. */
export function WebcamPage(props: WebcamPageProps) {
  const { title, uri, caption, action, footer, children } = props;
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ statusBarStyle: 'light' }), [navigation]);
  const name = uri && packagedName(uri);
  const packaged = usePackagedPictures(!!name);
  const picture = name ? packaged?.[name] : uri && { uri };
  return (
    <View style={[webcamScreenStyles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={webcamScreenStyles.header}>
        <View style={webcamScreenStyles.headerButton}>
          <Button.Icon
            iconMonochromeName="icon.common.arrow-back"
            variant="ghost"
            color={colors.solidWhite}
            accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
            onPress={NavigationService.goBack}
          />
        </View>
        <Typography variant="body_md_bold" headingLevel={1} color={colors.solidWhite} numberOfLines={1}>
          {title}
        </Typography>
        <View style={webcamScreenStyles.headerButton}>
          {action && <Button.Icon {...action} variant="ghost" color={colors.solidWhite} />}
        </View>
      </View>
      <View style={webcamScreenStyles.stage}>
        {!!uri && !!picture && <LatestPicture uri={uri} source={picture} title={title} />}
        {children}
      </View>
      {!!caption && <WebcamTextBlock lastShotTitle={caption} />}
      <View style={webcamScreenStyles.footer}>{footer}</View>
    </View>
  );
}

const webcamScreenStyles = StyleSheet.create({
  page: { flex: 1, gap: 16, backgroundColor: colors.solidBlack },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 70, padding: 8 },
  headerButton: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  // The intrinsic size of a bundled file would take precedence over the stage's.
  picture: { position: 'absolute', width: '100%', height: '100%' },
  footer: {
    flexDirection: 'row',
    // A label of two lines must not lift its button above the others.
    alignItems: 'flex-start',
    alignSelf: 'center',
    justifyContent: 'space-around',
    width: '100%',
    maxWidth: 640,
    marginBottom: 16,
    paddingHorizontal: 16,
  },
});
