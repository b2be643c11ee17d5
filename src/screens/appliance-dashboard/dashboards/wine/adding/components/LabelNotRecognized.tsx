/*
 * Tells the user why a scanned label gave no wine, and offers another try or typing the wine in.
 * The component keeps no state of its own: the caller says whether the request failed, the
 * connection is read from a hook, and together they select one of three pairs of texts. The sample
 * photo appears just for an unrecognised label, since a better photo wouldn't help against a
 * failed request or a lost connection. What happens next is left to the three callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { ServiceLabel } from '@/_shared/blocks/tutorial/ServiceLabel';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { WineBottleImage } from '../../components/WineBottleImage';

interface LabelNotRecognizedProps {
  /** The photo is not to blame: nobody has looked at it. */
  hasFailed: boolean;
  /**
   * Called by the page's close button and by a step back alike, so both ways out must be fine with
   * the same handler.
   */
  onClose: () => void;
  onTryAgain: () => void;
  onInsertManually: () => void;
}

/**
 * Title first, then description: the pair is taken apart by position. The entries are keys, not
 * texts, so they are translated when the page is drawn.
 */
const textsOf = {
  unknown: ['WC.ADD_BOTTLE.TITLE_RECOGNIZED_VWC', 'WC.ADD_BOTTLE.DESCRIPTION_RECOGNIZED_VWC'],
  failed: ['BLOCKS.DRAFT.NOT_SAVED_TITLE', 'DS.PAGE.FAILED_DESCRIPTION'],
  offline: ['DS.PAGE.OFFLINE_TITLE', 'DS.PAGE.OFFLINE_DESCRIPTION'],
} as const;

/** Instructions for a good photo, or what else has kept a label from being recognised. */
export function LabelNotRecognized({ hasFailed, onClose, onTryAgain, onInsertManually }: LabelNotRecognizedProps) {
  // Without this a step back would bypass `onClose`, and the caller wouldn't learn that the page
  // was left.
  useStepBack(true, onClose);
  const isOffline = useIsOffline();
  // Being offline comes first: with `hasFailed` set and no connection the reason is 'offline', not
  // 'failed'. 'unknown' remains for a phone that is online and a request that went through.
  const reason = isOffline ? 'offline' : hasFailed ? 'failed' : 'unknown';
  const [title, description] = textsOf[reason].map((key) => translate(key));
  return (
    <PageFrame
      title={translate('WC.ADD_BOTTLE.ADD')}
      isLeftClose
      onBack={onClose}
      buttons={{
        buttonPrimary: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onTryAgain },
        buttonGhost: {
          label: translate('WC.ADD_BOTTLE.INSERT_MANUALLY_VWC'),
          onPress: onInsertManually,
          testID: 'insert-manually',
        },
      }}
    >
      <Spoken text={`${title}\n${description}`} style={styles.texts}>
        <IconMonochrome name="icon.cross.danger" size="lg" color={colors.orangeRed} />
        <SectionTitle textAlign="center">{title}</SectionTitle>
        <Typography variant="body_md_regular" textAlign="center">
          {description}
        </Typography>
      </Spoken>
      {reason === 'unknown' && (
        <View style={styles.photo}>
          <View style={styles.bottle}>
            <WineBottleImage type="RED" image={packagedAddress('wine-castle')} height={400} />
          </View>
          <View style={styles.band}>
            <Typography variant="body_xs_bold" color={colors.mineShaft} textAlign="center">
              {translate('WC.ADD_BOTTLE.PERFECT_PHOTO_VWC')}
            </Typography>
          </View>
        </View>
      )}
      <ServiceLabel
        label={translate('WC.EDIT_BOTTLE.POWERED_BY')}
        icon={<Typography variant="body_sm_bold">{translate('WC.ADD_BOTTLE.WINE_SERVICE')}</Typography>}
      />
    </PageFrame>
  );
}

/**
 * The sample is a window of 148 by 200 that clips what lies outside it. The bottle is drawn 400
 * high and moved up by 180, so the part from 180 to 380 shows, with the band over its lower edge.
 * Changing the bottle's height means changing these offsets too.
 */
const styles = StyleSheet.create({
  photo: {
    alignSelf: 'center',
    width: 148,
    height: 200,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.solidWhite,
  },
  // Enlarged, so that the label fills the photo.
  bottle: { position: 'absolute', top: -180, left: -26 },
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    minHeight: 22,
    justifyContent: 'center',
    backgroundColor: 'rgba(136, 211, 136, 0.8)',
  },
  texts: { alignItems: 'center', gap: 12 },
});
