/*
 * Shows a fixed guide of four illustrated steps below an introduction, with one button that leads
 * back. The steps are derived from an asset group and their number, and each is drawn by the same
 * small component. Nothing is read from the store or from route params, so the page can be opened
 * from anywhere.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numbered } from '@/screens/content/tutorials/model/stepAssets';
import { ProbePicture } from '../components/ProbePicture';
import { StepCounterWithText } from '../../../cooking/cards/StepCounterWithText';

const pictures = { assetGroup: 'IMAGES.OV.PROBE_PAIRING' };

/**
 * For index 3 and the group above, the text key is OV.PROBE_PAIRING.STEP_3 and the picture is
 * IMAGES.OV.PROBE_PAIRING.STEP_3. Only the picture depends on `group`, so another group keeps the
 * same texts.
 */
const getStepsData = (group: string) =>
  numbered(4, (index) => ({
    index,
    text: `OV.PROBE_PAIRING.STEP_${index}`,
    image: [group, `STEP_${index}`].join('.'),
  }));

interface StepWithImageProps {
  index: number;
  /**
   * A text key, translated when the step is drawn.
   */
  text: string;
  /**
   * An asset key for ProbePicture.
   */
  image: string;
  /**
   * Applied after the step's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

const StepWithImage = ({ index, text, image, style }: StepWithImageProps) => (
  <View style={[styles.step, style]}>
    <StepCounterWithText index={index} text={translate(text)} />
    <ProbePicture asset={image} />
  </View>
);

export const HowConnectProbeScreen = () => (
  <PageFrame
    title={translate('PROBE.TITLE')}
    buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: NavigationService.goBack } }}
  >
    <View>
      <SectionTitle variant="title_md">{translate('PROBE.CONNECT.TITLE')}</SectionTitle>
      <Box gap={24} marginTop={8}>
        <Typography variant="body_md_regular">{translate('PROBE.CONNECT.DESCRIPTION')}</Typography>
        <Typography variant="body_md_bold">{translate('PROBE.CONNECT.REMEMBER')}</Typography>
      </Box>
      {getStepsData(pictures.assetGroup).map((step) => (
        <StepWithImage key={step.index} {...step} />
      ))}
    </View>
  </PageFrame>
);

const styles = StyleSheet.create({ step: { gap: 12, width: '100%', minHeight: 200, marginTop: 40 } });
