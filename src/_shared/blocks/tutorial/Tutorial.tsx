/*
 * Puts tips in a modal card whose visibility and page number belong to the caller. Pressing Next
 * or turning the pager asks for another index through `setSelectedIndex`; closing the modal or the
 * card runs `end`, which is also the default for the last page's buttons. Nothing changes here
 * until the caller passes new props, and the callbacks for a hidden dialog wait for `isVisible` to
 * turn false.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { DotsPagination } from './DotsPagination';
import type { TutorialProps } from './model/TutorialProps';
import { Pager } from './Pager';
import { ServiceLabel } from './ServiceLabel';
import { TutorialButtons } from './TutorialButtons';
import { TutorialPageView } from './TutorialPageView';

/**
 * Runs `onHidden` when `isVisible` goes from true to false. The ref keeps the previous value, so a
 * dialog that mounts hidden reports nothing. The effect event calls the latest callback without
 * making it a dependency.
 */
function useOnHidden(isVisible: boolean, onHidden: () => void) {
  const tell = useEffectEvent(onHidden);
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (wasVisible.current && !isVisible) tell();
    wasVisible.current = isVisible;
  }, [isVisible]);
}

/** A dialog with a few pages of tips. With a single page and custom buttons it serves as a question or an alert. */
export function Tutorial(props: TutorialProps) {
  const { isVisible, items, selectedIndex = 0, setSelectedIndex = () => {}, label, customHeight } = props;
  const { colors } = useDesignSystem().semanticTkn;

  // This watches `isVisible` alone: an empty `items` keeps the modal hidden, but doesn't count as
  // hiding it.
  useOnHidden(isVisible, () => {
    props.setPreFilterModalTrue?.();
    props.onModalHide?.();
  });
  const end = () => {
    props.completeTutorial?.();
    props.setIsVisible?.(false);
  };
  // With three items, indexes 0 and 1 lead on, and 2 gives undefined, which makes
  // `TutorialButtons` show the closing buttons. An empty list gives undefined too.
  const next = selectedIndex < items.length - 1 ? () => setSelectedIndex(selectedIndex + 1) : undefined;
  const alert = props.isBgRed && [styles.alert, { backgroundColor: colors.kuv_sem_color_state_errorContainer }];

  return (
    <CustomModal
      isVisible={isVisible && items.length > 0}
      onClose={end}
      accessibilityLabel={items[0]?.title || items[0]?.description}
    >
      <View testID="tutorial" pointerEvents="box-none" style={[styles.modal, props.modalStyle, props.wrapperStyle]}>
        <PopupCard onClose={end} footer={<TutorialButtons {...props} onNext={next} onEnd={end} />}>
          <View style={[{ minHeight: customHeight?.min, maxHeight: customHeight?.max }, alert, props.customStyle]}>
            <Pager
              // oxlint-disable-next-line react/jsx-key -- the pager gives each its place
              pages={items.map((page) => (
                <TutorialPageView page={page} options={props} />
              ))}
              selectedIndex={selectedIndex}
              onSelect={setSelectedIndex}
              style={{ alignSelf: 'center', width: props.carouselWidth ?? '100%', minHeight: props.carouselHeight }}
            />
          </View>
          {!!label && <ServiceLabel label={label} icon={props.labelIcon} />}
          {items.length > 1 && !props.hidePageNumber && (
            <DotsPagination sliderCount={items.length} selectedSliderIndex={selectedIndex} />
          )}
        </PopupCard>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  modal: { width: '100%', flexShrink: 1, alignItems: 'center' },
  alert: { padding: 16, borderRadius: 16 },
});
