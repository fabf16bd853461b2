import type { ReactNode } from 'react';
import { StyleSheet, Switch, View, type ImageSourcePropType } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type SubPointSectionsProps = {
  ImageSource: ImageSourcePropType;
  label: string;
  /** Follows the label in brackets. */
  languageName?: string;
  /** Where the row leads; an arrow says that it leads somewhere. */
  onPress?: () => void;
  /** With these the row is a switch. */
  switchValue?: boolean;
  onSwitchChange?: (value: boolean) => void;
  /** The row ends something. */
  isFarewell?: boolean;
  /** Stands below the label. */
  children?: ReactNode;
};

/** A row of the profile's menu. */
export function SubPointSections(props: SubPointSectionsProps) {
  const { ImageSource, label, languageName, onPress, switchValue, onSwitchChange, isFarewell, children } = props;
  const { theme, dark, brand } = useLook();
  const tint = dark ? theme.imageTintColor : brand;
  const text = languageName ? `${label} (${languageName})` : label;
  const content = (
    <>
      <Icon source={ImageSource} size={Matrics.ms(20)} tint={isFarewell ? theme.logoutImage : tint} />
      <Text style={[styles.label, { color: isFarewell ? COLORS.DELETEANDLOGOUTTEXT : theme.fontColor }]}>{text}</Text>
      {onPress && <Icon source={IMAGES.NEXT} size={Matrics.ms(12)} tint={tint} />}
      {onSwitchChange && <Switch aria-label={label} value={switchValue} onValueChange={onSwitchChange} {...SWITCH_COLORS} />}
    </>
  );
  return (
    <View style={[styles.section, { borderTopColor: theme.overlay_dark_1 }]}>
      {onPress ? (
        <Touchable onPress={onPress} style={styles.row}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {children}
    </View>
  );
}

const SWITCH_COLORS = {
  trackColor: { false: COLORS.LIGHT_GRAY, true: COLORS.PRIMARY },
  thumbColor: COLORS.WHITE,
  activeThumbColor: COLORS.WHITE, // the browser's name for a thumb that is on
};

const styles = StyleSheet.create({
  // The line above the first row lies outside of its card.
  section: { marginTop: -1, borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12), minHeight: Matrics.ms(50), paddingVertical: Matrics.ms(8) },
  label: { flex: 1, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
});
