/*
 * Shows one picture of the camera list with tools for brightness, contrast, cropping and deleting,
 * and writes the result back to the store. The picture comes with the route; `usePictureEditing`
 * holds its current URI, size, tone and crop area, while this screen holds the open tool and
 * whether a step is running. Rotating, cutting and saving go through `work`, which reports
 * failures. Saving sets `filterUri` on the entry with the picture's id, deleting removes that
 * entry, and both then leave the screen.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebcamButton } from '@/_shared/blocks/webcam/WebcamButton';
import { WebcamPage } from '@/_shared/blocks/webcam/WebcamPage';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { BrightnessSvg, ContrastSvg, CropSvg, DeleteSvg } from '@/generated/icons/receipts';
import { TonedPicture } from '@/platform/image/TonedPicture';
import { LONGEST_SIDE } from '../model/photoSize';
import { CropFrame } from './CropFrame';
import { usePictureEditing } from './usePictureEditing';

const { removeReceiptsCamera, updateReceiptsCamera } = widgetsSlice.actions;

/**
 * The names do several jobs: they identify the open tool, end the translation keys and test IDs,
 * and the first two are also the fields of `tone`.
 */
const tools = { brightness: BrightnessSvg, contrast: ContrastSvg, crop: CropSvg } as const;
type Tool = keyof typeof tools;

/** What bar, tools and sliders leave of the screen's height. */
const OTHERS = 330;

/** Makes a photographed receipt easier to read. */
export function CameraPictureEditingScreen() {
  const dispatch = useAppDispatch();
  const { originScreen, picture } = useKuvRoute<'CameraPictureEditing'>().params;
  const { uri, size, tone, area, view, setArea, change, rotate, cut, finish } = usePictureEditing(picture.mainUri);
  // Undefined while no tool is open. A second press on the open tool's button leads back to that.
  const [tool, setTool] = useState<Tool>();
  const [isBusy, setIsBusy] = useState(false);
  const window = useWindowDimensions();

  // Until the picture is measured, a shape of 3 to 4 is assumed, so that there is something to lay
  // out from the first render.
  const { width = 3, height = 4 } = size ?? {};
  // The smaller of both ratios lets the whole picture fit. In a window of 390 by 844, a picture of
  // 3000 by 4000 gets the smaller of 358 / 3000 and 514 / 4000, about 0.119, and is shown at about
  // 358 by 477.
  const scale = Math.min((window.width - 32) / width, (window.height - OTHERS) / height);
  const shown = { width: width * scale, height: height * scale };
  // At most 1, so a small picture isn't enlarged. A larger one shrinks until its longer side
  // equals `LONGEST_SIDE`.
  const share = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  // Undefined until the real size is known, so that the assumed 3 by 4 isn't passed on as the size
  // of the picture.
  const kept = size && { width: width * share, height: height * share };

  // Goes back, so that the previous page keeps its parameters. After a reload there is no previous page.
  const leave = () =>
    NavigationService.isOpen(originScreen)
      ? NavigationService.popToFirsOrLastOccurrence(originScreen)
      : NavigationService.goBack();
  // A press during a running step is dropped. An error ends the step where it occurs, so a failed
  // save doesn't reach `leave`, and the person stays here and sees the error.
  async function work(step: () => Promise<unknown>) {
    if (isBusy) return;
    setIsBusy(true);
    try {
      await step();
    } catch (error) {
      logger.warn('The picture could not be edited', error);
      dispatch(appliancesSlice.actions.setHttpError(true));
    }
    // Reached after a failure, too, as the error was caught above; otherwise the screen would stay
    // busy.
    setIsBusy(false);
  }
  const save = () =>
    work(async () => {
      // The frame counts only if the crop tool is open at this moment: a frame that was moved and
      // then hidden isn't applied. Leaving has to wait for `finish`, because a changed tone is
      // captured from the view on this screen.
      dispatch(updateReceiptsCamera({ id: picture.id, filterUri: await finish(tool === 'crop') }));
      leave();
    });
  function remove() {
    dispatch(removeReceiptsCamera({ id: picture.id }));
    leave();
  }

  return (
    <WebcamPage
      title={translate('RECEIPTS.ADJUST_TITLE')}
      action={
        isBusy
          ? undefined
          : {
              iconMonochromeName: 'icon.common.check',
              accessibilityLabel: translate('GLOBALS.GENERAL.CONFIRM'),
              onPress: () => void save(),
            }
      }
      footer={
        <>
          {Object.entries(tools).map(([name, icon]) => (
            <WebcamButton
              key={name}
              label={translate(`RECEIPTS.TOOL.${name.toUpperCase()}`)}
              icon={icon}
              onPress={() => setTool(tool === name ? undefined : (name as Tool))}
              testID={`tool-${name}`}
            />
          ))}
          <WebcamButton label={translate('RECEIPTS.DELETE')} icon={DeleteSvg} onPress={remove} testID="tool-delete" />
        </>
      }
    >
      <View style={shown}>
        <TonedPicture ref={view} uri={uri} tone={tone} size={kept} shown={shown} />
        {tool === 'crop' && <CropFrame {...shown} area={area} onChange={setArea} />}
      </View>
      <View style={styles.settings}>
        {tool === 'crop' && (
          <>
            <ActionButton
              variant="secondary"
              label={translate('RECEIPTS.ROTATE')}
              isLoading={isBusy}
              onPress={() => void work(rotate)}
            />
            <ActionButton label={translate('RECEIPTS.CUT')} isLoading={isBusy} onPress={() => void work(cut)} />
          </>
        )}
        {(tool === 'brightness' || tool === 'contrast') && (
          <View key={tool} style={styles.slider}>
            <Slider.Horizontal
              min={0.5}
              max={1.5}
              step={0.05}
              initialValues={[tone[tool]]}
              withDefaultBackground
              accessibilityLabel={translate(`RECEIPTS.TOOL.${tool.toUpperCase()}`)}
              onChange={(value) => change({ [tool]: value })}
            />
          </View>
        )}
      </View>
    </WebcamPage>
  );
}

/**
 * `settings` keeps its height even with no tool open, so the picture doesn't jump when sliders or
 * buttons come and go.
 */
const styles = StyleSheet.create({
  settings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, height: 64 },
  slider: { width: 300 },
});
