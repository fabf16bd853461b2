import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { goBack } from '../../../core/navigation/Navigation';
import { WebView } from '../../../core/platform/WebView';
import { settings } from '../../../core/settings';
import { i18Key, useTranslation } from '../../../i18n';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';

/** Leaves of the firm's web page what the client came for. */
const TRIM = `(() => {
  const frame = ['np-header', 'st-bredcrumOut', 'np-footer', 'np-floatBtn'];
  const style = document.createElement('style');
  style.textContent = frame.map(name => '.' + name).join(', ') + ' { display: none !important }' +
    '.np-main { padding: 0 !important; margin-top: 0 !important; border-radius: 10px !important }';
  document.head.appendChild(style);
  for (const name of frame) {
    const part = document.querySelector('.' + name);
    if (part) part.style.display = 'none';
  }
  document.body.appendChild(document.createElement('div')).className = 'np-main';
})(); true;`;

/** The terms and conditions that a new client agrees to. */
export function Terms() {
  const { t } = useTranslation();
  const [loading, setLoading] = useState(true);
  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.TERMS_CONDITION)} handleBack={goBack} />
      <WebView
        source={{ uri: settings.terms }}
        style={styles.page}
        script={TRIM}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
