/* oxlint-disable no-restricted-imports -- the one place that takes the toolkit's */
import { useLayoutEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, Text as ToolkitText, type TextProps, type TextStyle } from 'react-native';
import { typography } from '../typography';

/**
 * Text in the app's own type, at the size that the design gives it. A text inside another one names its own face.
 *
 * A browser takes what a face lacks, "₹" and the Indian scripts, from the system's, and has to be told how bold they are.
 */
export function Text({ adjustsFontSizeToFit, ...rest }: TextProps) {
  const { fontFamily, fontSize } = StyleSheet.flatten([styles.text, rest.style]) as TextStyle;
  const weight = weights[fontFamily!.split(',')[0] as keyof typeof weights];
  const props = { ...rest, style: [styles.text, weight, wholeLetters(rest.numberOfLines), rest.style] };
  return adjustsFontSizeToFit ? <FittedText {...props} size={fontSize!} /> : <ToolkitText {...props} />;
}

/** One line that becomes smaller where it would be cut off. Its style names the size. */
function FittedText({ size, ...props }: TextProps & { size: number }) {
  const text = useRef<ComponentRef<typeof ToolkitText>>(null);
  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement;
    const words = document.createRange();
    const fit = () => {
      line.style.fontSize = `${size}px`;
      words.selectNodeContents(line);
      // `scrollWidth` is rounded, and a part of a pixel too many takes the last digits of an amount.
      const [room, needed] = [line, words].map(part => part.getBoundingClientRect().width);
      if (needed > room) line.style.fontSize = `${Math.floor((10 * size * (room - 1)) / needed) / 10}px`;
    };
    fit();
    // Its room may change, and the face arrive, when it is already on the page.
    const resized = new ResizeObserver(fit);
    resized.observe(line.parentElement!);
    resized.observe(line.parentElement!.parentElement!); // a frame as wide as its text doesn't notice that there is more room
    document.fonts?.addEventListener('loadingdone', fit);
    return () => {
      resized.disconnect();
      document.fonts?.removeEventListener('loadingdone', fit);
    };
  }, [size, props.children]);
  return <ToolkitText ref={text} {...props} />;
}

/**
 * A browser cuts a text that may only have so many lines off at its box, and with it the feet of Telugu and Malayalam
 * letters, which reach below the line. Of one line only the sides have to be cut.
 */
const wholeLetters = (lines?: number) => (lines === 1 ? styles.one : lines ? styles.several : undefined);

const weights = StyleSheet.create({
  'OpenSans-Regular': { fontWeight: '400' },
  'OpenSans-Medium': { fontWeight: '500' },
  'OpenSans-SemiBold': { fontWeight: '600' },
  'OpenSans-Bold': { fontWeight: '700' },
});
const styles = StyleSheet.create({
  text: { fontFamily: typography.fontFamily.GoogleSans.Regular },
  one: { overflowX: 'clip', overflowY: 'visible', minWidth: 0 } as object, // without a least width it still makes room for others
  several: { overflowClipMargin: '0.2em' } as object,
});
