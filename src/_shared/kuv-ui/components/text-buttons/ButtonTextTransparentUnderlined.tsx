/*
 * Splits its props between a `Btn`, which handles the press, and the `UnderlinedLabel` inside it.
 */
import { Btn, type BtnProps } from './Btn';
import { UnderlinedLabel, type UnderlinedLabelProps } from './UnderlinedLabel';

export type ButtonTextTransparentUnderlinedProps = BtnProps & UnderlinedLabelProps;

/** A text link. */
export function ButtonTextTransparentUnderlined(props: ButtonTextTransparentUnderlinedProps) {
  // `testID` goes to the label's box and not to the `Btn`, which gets only what is left over.
  const { numberOfLines, textStyle, containerStyle, hideUnderline, testID, children, ...button } = props;
  return (
    <Btn {...button}>
      <UnderlinedLabel {...{ numberOfLines, textStyle, containerStyle, hideUnderline, testID }}>
        {children}
      </UnderlinedLabel>
    </Btn>
  );
}
