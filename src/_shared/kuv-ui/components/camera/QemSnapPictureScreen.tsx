import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spoken } from '@/app/core/Spoken';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { OverlayType } from '../scan/model/OverlayType';
import { RecognizedItemSvg } from '../scan/RecognizedItemSvg';
import { TypedText } from '../visuals/TypedText';
import { CameraCaptureOverlay } from './CameraCaptureOverlay';
import { SharedCameraScreen } from './SharedCameraScreen';
import { useSnapshot } from './useSnapshot';

interface QemSnapPictureProps {
  /** False while another page is on top: the camera is off then, and the picture is kept. */
  isActive?: boolean;
  activeAppliance?: { macAddress?: string };
  /** `label` is a text key, or a word with "_" in place of spaces. */
  ingredients: readonly { id: string | number; label: string }[];
  /** The result of the last recognition. */
  showError?: boolean;
  showSuccess?: boolean;
  /** Requests the recognition of a picture, given as a JPEG in Base64. */
  fetchIngredient: (request: { macAddress?: string; image: string; uri: string }) => void;
  clearError: () => void;
  clearSuccess: () => void;
}

const ANSWER_MS = 3000;

/** Photographs food, one piece after the other, and collects what is recognised. */
export function QemSnapPicture(props: QemSnapPictureProps) {
  const { isActive = true, activeAppliance, ingredients, showError, showSuccess, fetchIngredient } = props;
  const { photo, clear, camera, controls } = useSnapshot();
  const [isAsking, setIsAsking] = useState(false);
  const answer = showError ? 'FAILED' : showSuccess ? 'FOUND' : undefined;
  const [lastAnswer, setLastAnswer] = useState(answer);
  const answerText = answer && translate(`KUV_UI.SNAP_AND_COOK.${answer}`);

  const ask = async () => {
    setIsAsking(true);
    try {
      const image = await FileSystemService.getInstance().readFile(photo, { encoding: 'base64' });
      fetchIngredient({ macAddress: activeAppliance?.macAddress, image, uri: photo });
    } catch (error) {
      logger.warn('The picture could not be read', error);
      setIsAsking(false);
    }
  };

  if (answer !== lastAnswer) {
    setLastAnswer(answer);
    if (answer) setIsAsking(false);
    // After a failure the picture is kept, to send it again.
    if (answer === 'FOUND') clear();
  }

  const forget = useEffectEvent(() => (answer === 'FAILED' ? props.clearError : props.clearSuccess)());
  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(forget, ANSWER_MS);
    return () => clearTimeout(timer);
  }, [answer]);

  // An answer that comes below another page may be ignored.
  if (!isActive && isAsking) setIsAsking(false);
  if (!isActive) return <View style={styles.covered} />;
  return (
    <SharedCameraScreen
      {...camera}
      enableOverlay
      overlayType={OverlayType.SNAP_AND_COOK}
      loader={isAsking}
      centeredMessage={ingredients.length ? undefined : translate('KUV_UI.SNAP_AND_COOK.HINT')}
    >
      {answer && (
        <Spoken text={answerText}>
          <TypedText style={styles.answer}>{answerText}</TypedText>
        </Spoken>
      )}
      <View style={styles.ingredients}>
        {ingredients.map(({ id, label }) => (
          <View key={id} style={styles.ingredient}>
            <RecognizedItemSvg width={20} height={20} />
            <TypedText>{translate(label).replaceAll('_', ' ')}</TypedText>
          </View>
        ))}
      </View>
      {!isAsking && <CameraCaptureOverlay {...controls} originScreenCamera onConfirmPicture={() => void ask()} />}
    </SharedCameraScreen>
  );
}

const styles = StyleSheet.create({
  covered: { flex: 1 },
  answer: { textAlign: 'center', paddingHorizontal: 16 },
  ingredients: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  ingredient: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
});
