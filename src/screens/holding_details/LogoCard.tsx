import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../../i18n';
import { Matrics, typography } from '../../theme';
import { FundLogo } from '../../theme/controls/FundLogo';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { FactRow, type Fact } from './FactRow';

type LogoCardProps = {
  logo?: string | null;
  name?: string | null;
  /** Stands under the name. Its label, and those of the facts, are keys of texts. */
  note?: Fact;
  facts: readonly Fact[];
};

/** An investment under its logo, fact by fact. */
export function LogoCard({ logo, name, note, facts }: LogoCardProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const color = theme.investmentTitle;
  return (
    <View style={styles.place}>
      <View style={styles.logo}>
        <FundLogo code={logo} size={LOGO} />
      </View>
      <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        {name ? (
          <Text role="heading" style={[styles.name, { color }]}>
            {name}
          </Text>
        ) : null}
        {note?.value ? (
          <Text style={[styles.note, { color: theme.investmentOptions }]}>
            {`${t(note.label)}: `}
            <Text style={[styles.bold, { color }]}>{note.value}</Text>
          </Text>
        ) : null}
        {facts.map(fact => (
          <FactRow key={fact.label} {...fact} label={t(fact.label)} />
        ))}
      </SoftShadow>
    </View>
  );
}

const LOGO = Matrics.ms(44);
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  place: { padding: Matrics.ms(14) },
  // Half of it lies over the card.
  logo: { zIndex: 1, alignSelf: 'center', marginBottom: -LOGO / 2, borderRadius: LOGO, overflow: 'hidden' },
  card: { paddingTop: LOGO / 2 + Matrics.ms(14), paddingHorizontal: Matrics.ms(14), paddingBottom: Matrics.ms(14) },
  name: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
  note: { marginVertical: Matrics.ms(8), textAlign: 'center', fontSize: fontSizes.fs12 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs12 },
});
