/*
 * Maps the many props of the older screens onto the shared Drawer sheet. The header and the fixed
 * component go into the sheet's own slots, while the children and the footer block are its
 * scrolling content. Closing is only ever requested: the sheet and the close button call
 * `closeAction`, and the parent answers by changing `visible`. Two flags let the parent move the
 * scroll position through a ref that is handed to the sheet.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, shadows, sizes, spacing } from '@/_shared/design-system/model/legacyTheme';
import { ButtonTextTransparentUnderlined } from '../text-buttons/ButtonTextTransparentUnderlined';
import { TypedText } from '../visuals/TypedText';
import { Drawer } from './Drawer';
import type { SwipeableBottomDrawerProps } from './SwipeableBottomDrawerProps';

/** The drawer of the older screens. It's a controlled component. */
export function SwipeableBottomDrawer(props: SwipeableBottomDrawerProps) {
  const { visible = false, closeAction, headerTitle, headerComponent, hideHeader = false, children } = props;
  const { scrollToTop = false, scrollToEnd = false, fixedBottomComponent, renderFooter, footerAction } = props;

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Runs on mounting and when a flag changes, not when the drawer opens. To scroll again, the
  // parent has to set the flag to false and back to true. If both are true the end wins, as it's
  // called last. Without a mounted scroll view the ref is null and the request is dropped.
  useEffect(() => {
    if (scrollToTop) scroller.current?.scrollTo({ y: 0 });
    if (scrollToEnd) scroller.current?.scrollToEnd();
  }, [scrollToTop, scrollToEnd]);

  // A `headerComponent` replaces the whole row, including the close button, so it has to bring its
  // own if one is needed. In the title later styles win: `capitalize` overrides the capitals even
  // without `notUseUC`, and `headerTitleStyle` overrides both. The close button appears only if
  // there is a `closeAction` to call.
  const header = headerComponent ?? (
    <View style={styles.titleBlock}>
      <TypedText
        accessibilityRole="header"
        style={[
          styles.title,
          !props.notUseUC && styles.uppercase,
          props.capitalize && styles.capitalized,
          props.headerTitleStyle,
        ]}
      >
        {headerTitle}
      </TypedText>
      {closeAction && <CloseButton onPress={() => closeAction()} />}
    </View>
  );
  // Without a title or a component the header is left out completely, so no empty row with a line
  // under it remains. `headerTitle` names the dialog even when it's hidden or replaced, so it's
  // worth passing in those cases too.
  return (
    <Drawer
      isVisible={visible}
      onClose={() => closeAction?.()}
      accessibilityLabel={headerTitle}
      header={
        !hideHeader &&
        !!(headerComponent || headerTitle) && (
          <View style={[props.headerStyle, props.withHeaderShadow && styles.shadow]}>{header}</View>
        )
      }
      footer={fixedBottomComponent && <View style={props.fixedBottomComponentStyle}>{fixedBottomComponent}</View>}
      style={[styles.panel, props.contentStyle]}
      contentStyle={props.contentContainerStyle}
      maxHeight={props.maxHeight}
      isScrollable={props.isScroll}
      scrollRef={scroller}
      hasBackdrop={props.hasBackdrop}
      onShown={props.onModalShow}
      onHidden={props.onModalHide}
    >
      {children}
      {!!(renderFooter || footerAction) && (
        <View style={[styles.footer, props.footerStyle]}>
          {renderFooter}
          {footerAction && (
            <ButtonTextTransparentUnderlined
              hideUnderline
              onPress={footerAction}
              style={props.footerActionStyle}
              textStyle={props.footerActionTextStyle}
            >
              {props.footerActionText}
            </ButtonTextTransparentUnderlined>
          )}
        </View>
      )}
    </Drawer>
  );
}

/**
 * The title's `flex: 1` takes the free width and so pushes the close button to the end of the row.
 */
const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 26, borderTopRightRadius: 26, backgroundColor: colors.solidWhite },
  titleBlock: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: colors.alto,
  },
  title: { flex: 1, fontFamily: families.bold, fontSize: sizes.littleMedium, lineHeight: 20, color: colors.tundora },
  uppercase: { textTransform: 'uppercase' },
  capitalized: { textTransform: 'capitalize' },
  shadow: { backgroundColor: colors.solidWhite, ...shadows.little },
  footer: { marginTop: spacing.l },
});
