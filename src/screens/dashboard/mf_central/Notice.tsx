/*
 * Fills the screen with a picture, a heading and paragraphs, centred while they fit and scrolled
 * when they don't. The caller gives the content and, where the client may leave, a callback that
 * brings the close button with it. That button stands outside the scrolled part and so stays in
 * reach.
 */
import { Image, ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type NoticeProps = {
  /** It moves. */
  picture: ImageSourcePropType;
  /**
   * A polite live region: a screen reader announces a new title when it changes while the screen
   * stays up.
   */
  title: string;
  /**
   * Each text is its own React key, so the texts of one notice must differ.
   */
  texts: string[];
  /** Without it the client can only wait. */
  onClose?: () => void;
};

/** A whole screen that says how the import is going. */
export function Notice({ picture, title, texts, onClose }: NoticeProps) {
  const { theme } = useLook();
  return (
    <RootView>
      {onClose && <IconButton label="Close" source={IMAGES.REMOVE} size={Matrics.ms(24)} onPress={onClose} buttonStyle={styles.close} />}
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        <Text role="heading" aria-live="polite" style={[styles.title, { color: theme.fontColor }]}>
          {title}
        </Text>
        {texts.map(text => (
          <Text key={text} style={[styles.text, { color: theme.investmentOptions }]}>
            {text}
          </Text>
        ))}
      </ScrollView>
    </RootView>
  );
}

/**
 * `flexGrow` makes the page at least as high as the scroll view; without it there would be no
 * spare height in which to centre a short notice.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginTop: Matrics.ms(10), marginRight: Matrics.ms(10) },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(14), padding: Matrics.ms(24) },
  picture: { width: Matrics.ms(220), height: Matrics.ms(220) },
  title: { textAlign: 'center', fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs20 },
  text: { textAlign: 'center', fontSize: typography.fontSizes.fs14, lineHeight: Matrics.ms(21) },
});
