/* oxlint-disable no-restricted-imports -- the one place that takes the toolkit's */
import { StyleSheet, Text as ToolkitText, type TextProps } from 'react-native';
import { typography } from '../typography';

/** Text in the app's own type, at the size that the design gives it. A text inside another one names its own face. */
export function Text({ style, ...rest }: TextProps) {
  return <ToolkitText allowFontScaling={false} {...rest} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: typography.fontFamily.GoogleSans.Regular },
});
