/*
 * Shows one line of facts about a fund: the unit price with its day, the rating, and two buttons
 * for the snapshot. Rating and buttons each appear only if the fund has the data for them. The
 * buttons sit in a component of their own, which asks `useSnapshot` for the file and shows a
 * spinner while it waits.
 */
import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { Spinner } from '../../../theme/controls/Spinner';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { FundSummary } from './fundResearch';
import { useSnapshot } from './useSnapshot';

/** The price of a unit, the fund's stars, and its snapshot to keep or to share. */
export function NavLine({ fund }: { fund: FundSummary }) {
  const { theme } = useLook();
  const label = [styles.label, { color: theme.investmentOptions }];
  // Used for the price and the rating alike. A missing or zero rating takes the `null` branch of
  // the ternary; with `&&` a bare 0 would land in the `View`, and React Native accepts text only
  // inside a `Text`.
  const value = [styles.value, { color: theme.fontColor }];
  return (
    <View style={styles.line}>
      <View>
        <Text style={label}>{`NAV: ${fund.navDate}`}</Text>
        <Text style={value}>{fund.nav}</Text>
      </View>
      {fund.rating ? (
        <View>
          <Text style={label}>Rating</Text>
          <View style={styles.stars}>
            <Text style={value}>{fund.rating}</Text>
            <Icon source={IMAGES.STAR} size={Matrics.ms(14)} />
          </View>
        </View>
      ) : null}
      {fund.researchId && <Snapshot researchId={fund.researchId} name={fund.name} />}
    </View>
  );
}

/**
 * Split off so that `useSnapshot` runs only for a fund with a research id; a hook may not be
 * called under a condition inside `NavLine`.
 */
function Snapshot({ researchId, name }: { researchId: string; name: string }) {
  const { accent } = useLook();
  // `waiting` replaces both buttons, so no second request can be started here while one is
  // running.
  const { get, waiting } = useSnapshot(researchId, name);
  const icon = { size: Matrics.ms(20), tint: accent };
  return (
    <View style={styles.icons}>
      {waiting ? (
        <Spinner />
      ) : (
        <>
          <IconButton {...icon} label="Download the fund snapshot" source={IMAGES.DOWNLOAD} onPress={() => void get('open')} />
          <IconButton {...icon} label="Share the fund snapshot" source={IMAGES.SHARE_NEW} onPress={() => void get('share')} />
        </>
      )}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * The `minWidth` of `icons` is two icons of 20 and the gap of 18, 58 before scaling, so the line
 * does not shift when the spinner takes their place.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(12) },
  label: { fontSize: fontSizes.fs12 },
  value: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs15 },
  stars: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(4) },
  icons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Matrics.ms(18), minWidth: Matrics.ms(58) },
});
