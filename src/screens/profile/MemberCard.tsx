import { StyleSheet, View, type ViewProps } from 'react-native';
import { overlayWhite } from '../../core/utils/colours';
import { getMemberName } from '../../core/utils/texts';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type MemberCardProps = Pick<ViewProps, 'onLayout'> & {
  name: string;
  /** Tells a member from another one of the same name. It has a line of its own, or a long name would cut it off. */
  code?: string | null;
  isSelected: boolean;
  /** The card stands for all members. */
  isFamilyCard?: boolean;
  onPress: () => void;
};

const SELECTED = '#21B41E';

/** One member, or the whole family, and whether the holdings are on show. */
export function MemberCard({ name, code, isSelected, isFamilyCard = false, onPress, onLayout }: MemberCardProps) {
  const { t } = useTranslation();
  const { theme, brand } = useLook();
  const color = isSelected ? SELECTED : brand;
  const pale = overlayWhite(color, CONST.OVERLAY_85);
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      label={code ? `${name} (${code})` : name}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.card, { borderColor: color, backgroundColor: theme.backgroundCard }]}>
      <View style={[styles.badge, { backgroundColor: pale }]}>
        <Text style={[styles.initials, { color: isSelected ? color : COLORS.BLACK }]}>{isFamilyCard ? 'F' : getMemberName(name)}</Text>
      </View>
      <Text numberOfLines={1} style={[styles.name, { color: theme.fontColor }]}>
        {name}
      </Text>
      {code && (
        <Text numberOfLines={1} style={[styles.code, { color: theme.fontColor }]}>
          {code}
        </Text>
      )}
      <View style={[styles.status, { backgroundColor: pale }]}>
        <Text numberOfLines={1} style={[styles.statusText, { color }]}>
          {t(isSelected ? i18Key.ACTIVE : i18Key.SWITCH_PROFILE)}
        </Text>
        <Icon source={IMAGES.NEXT} size={Matrics.ms(8)} tint={color} />
      </View>
    </Touchable>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const BADGE = Matrics.ms(40);
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: Matrics.ms(130),
    paddingTop: Matrics.ms(10),
    borderWidth: 1,
    borderRadius: Matrics.ms(10),
    overflow: 'hidden',
  },
  badge: { alignItems: 'center', justifyContent: 'center', width: BADGE, height: BADGE, borderRadius: BADGE / 2 },
  initials: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs14 },
  name: {
    maxWidth: '100%',
    marginVertical: Matrics.ms(8),
    paddingHorizontal: Matrics.ms(8),
    fontFamily: GoogleSans.Medium,
    fontSize: fontSizes.fs12,
  },
  code: { marginTop: Matrics.ms(-6), marginBottom: Matrics.ms(8), fontSize: fontSizes.fs11 },
  status: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: Matrics.ms(4),
    paddingHorizontal: Matrics.ms(4),
    paddingVertical: Matrics.ms(5),
  },
  statusText: { flexShrink: 1, fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs10 },
});
