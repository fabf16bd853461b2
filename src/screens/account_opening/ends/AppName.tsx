import { appInfo } from '../../../core/platform/appInfo';
import { settings } from '../../../core/settings';
import { typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';

const bold = { fontFamily: typography.fontFamily.GoogleSans.Bold };

/** The app's name; a distributor's own edition has its two words in the two colours of the site. */
export function AppName({ primary, secondary }: { primary: string; secondary: string }) {
  const { clientBrand } = settings;
  if (!clientBrand || !appInfo.name.includes(clientBrand)) return <Text style={{ color: primary }}>{appInfo.name}</Text>;
  const [first, second] = clientBrand.split(' ');
  return (
    <>
      <Text style={[bold, { color: secondary }]}>{`${first} `}</Text>
      <Text style={[bold, { color: primary }]}>{second}</Text>
    </>
  );
}
