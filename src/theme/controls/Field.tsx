import { useState, type Ref } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { compactNumber } from '../../core/utils/texts';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { Text } from './Text';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';
import { Touchable } from './Touchable';

type Typing = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'autoComplete'
  | 'secureTextEntry'
  | 'multiline'
  | 'maxLength'
  | 'editable'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
>;

export type FieldProps = Typing & {
  label?: string;
  /** The longest number, without the blanks and dashes that it has on a card. `maxLength` would count them. */
  numberLength?: number;
  /** Marks the caption with a red "*". */
  isRequired?: boolean;
  /** A mere flag: whatever its value, the keyboard's return key reads "done" in place of "next". */
  returnKeyType?: unknown;
  /** The return key also takes the focus away. */
  blurOnSubmit?: boolean;
  inputRef?: Ref<TextInputHandle>;
  leftImage?: ImageSourcePropType;
  rightImage?: ImageSourcePropType;
  onRightImageClick?: () => void;
  /** What a press on the right picture does, read aloud. */
  rightImageLabel?: string;
  customFieldStyles?: StyleProp<ViewStyle>;
  labelViewStyle?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
  customBoxView?: StyleProp<ViewStyle>;
  customInputStyles?: StyleProp<TextStyle>;
  leftImageViewStyles?: StyleProp<ViewStyle>;
  leftImageStyle?: StyleProp<ImageStyle>;
  rightImageStyle?: StyleProp<ViewStyle>;
  rightImageCustomStyle?: StyleProp<ImageStyle>;
};

/** In what the two labelled fields differ. */
export type FieldLook = {
  field: ViewStyle;
  caption: ViewStyle;
  box: ViewStyle;
  leftSlot: ViewStyle;
  leftPicture: ImageStyle;
  rightSlot: ViewStyle;
  /** Shows that the text can't be changed. */
  locked?: TextStyle;
};

/** A hint of more letters is set smaller, so that it can be read to its end. Vowel signs of Indian scripts take no room of their own. */
const HINT_LENGTH = 22;
/** Here that goes for every hint: the letters of some scripts are wide. */
const IS_NARROW = Matrics.screenWidth < 350;
const lettersOf = (text = '') => text.replace(/\p{M}/gu, '').length;

/** A caption over an underlined input, with room for a picture on either side. */
export function Field({ look, ...props }: FieldProps & { look: FieldLook }) {
  const { theme, dark, caption } = useLook();
  const [focused, setFocused] = useState(false);
  const { label, isRequired, leftImage, rightImage, editable, maxLength, blurOnSubmit = false, returnKeyType } = props;
  const { onChangeText, numberLength } = props;
  const width = rightImage ? '80%' : leftImage ? '90%' : '100%';
  const isLongHint = !props.value && (IS_NARROW || lettersOf(props.placeholder) > HINT_LENGTH);

  return (
    <View style={[styles.field, look.field, props.customFieldStyles]}>
      <View style={[styles.caption, look.caption, props.labelViewStyle]}>
        <Text numberOfLines={1} style={[styles.label, dark && { color: caption }, props.labelStyles]}>
          {label}
        </Text>
        {isRequired && <Text style={styles.star}>*</Text>}
      </View>
      <View style={[styles.box, look.box, focused && styles.focusedBox, props.customBoxView]}>
        {leftImage && (
          <View style={[look.leftSlot, props.leftImageViewStyles]}>
            <Icon source={leftImage} style={[look.leftPicture, props.leftImageStyle]} />
          </View>
        )}
        <TextInput
          ref={props.inputRef}
          aria-label={label}
          value={props.value}
          onChangeText={numberLength ? text => onChangeText?.(compactNumber(text, numberLength)) : onChangeText}
          placeholder={props.placeholder}
          placeholderTextColor={props.placeholderTextColor ?? (dark ? theme.placeholderColor : COLORS.LIGHT_GRAY)}
          keyboardType={props.keyboardType}
          autoCapitalize={props.autoCapitalize}
          autoCorrect={props.autoCorrect}
          autoComplete={props.autoComplete}
          autoFocus={props.autoFocus}
          secureTextEntry={props.secureTextEntry}
          multiline={props.multiline}
          maxLength={maxLength || undefined}
          editable={editable}
          returnKeyType={returnKeyType === undefined ? 'next' : 'done'}
          blurOnSubmit={blurOnSubmit}
          onSubmitEditing={props.onSubmitEditing}
          onFocus={event => {
            setFocused(true);
            props.onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            props.onBlur?.(event);
          }}
          style={[
            styles.input,
            { width, paddingLeft: leftImage ? 0 : Matrics.ms(20) },
            isLongHint && styles.longHint,
            dark && { color: theme.fontColor },
            editable === false && look.locked,
            props.customInputStyles,
          ]}
        />
        {rightImage && (
          <Touchable
            label={props.rightImageLabel}
            onPress={props.onRightImageClick}
            style={[styles.rightSlot, look.rightSlot, props.rightImageStyle]}>
            <Icon source={rightImage} style={[styles.rightPicture, props.rightImageCustomStyle]} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  field: { alignSelf: 'center' },
  caption: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13, color: COLORS.GRAY_0 },
  star: { fontSize: fontSizes.fs14, color: COLORS.RED_COLOR },
  box: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  focusedBox: { borderBottomColor: COLORS.PRIMARY },
  input: {
    flexShrink: 1,
    height: '100%',
    paddingRight: Matrics.vs(10),
    fontFamily: GoogleSans.Medium,
    fontSize: fontSizes.fs17,
    color: COLORS.INPUTBOX_COLOR,
  },
  longHint: { fontSize: fontSizes.fs14 },
  rightSlot: { marginLeft: 'auto', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  rightPicture: { width: Matrics.scale(18), height: Matrics.s(18) },
});
