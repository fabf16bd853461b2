import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../../core/utils/colours';
import { i18Key, useTranslation } from '../../../i18n';
import { useSecondaryColor } from '../../../session/useSecondaryColor';
import { COLORS, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DropArea } from '../../../theme/controls/DropArea';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { Registration } from '../registration';
import { StepPage } from '../StepPage';
import { SignaturePad } from './SignaturePad';
import { useSignature } from './useSignature';

const MODES = [
  ['draw', i18Key.DRAW_SIGNATURE],
  ['upload', i18Key.UPLOAD_SIGNATURE],
] as const;

/** The last step: the client signs, and his account is asked for. */
export function Signature({ route }: { route: { params: { data: Registration } } }) {
  const { t } = useTranslation();
  const { theme, dark, brand, accent } = useLook();
  const secondary = useSecondaryColor();
  const { pad, mode, strokes, photo, ...signature } = useSignature(route.params.data);
  const [isTouched, setIsTouched] = useState(false);
  const isDrawn = mode === 'draw' && strokes.length > 0;

  return (
    <StepPage
      current={6}
      title={t(i18Key.YOUR_SIGNATURE)}
      line={t(i18Key.SIGNATURE_INFO)}
      loading={signature.waiting}
      onContinue={signature.goOn}
      continueLabel={isDrawn ? t(i18Key.SAVE_CONTINUE) : undefined}
      isStill={isTouched}>
      <View style={styles.modes}>
        {MODES.map(([name, label]) => (
          <CustomButton
            key={name}
            label={t(label)}
            onPress={() => signature.setMode(name)}
            customStyle={[
              styles.mode,
              name === mode
                ? { backgroundColor: secondary, borderColor: secondary }
                : { backgroundColor: theme.backgroundColor, borderColor: accent },
            ]}
            labelStyles={[styles.modeLabel, name !== mode && { color: accent }]}
          />
        ))}
      </View>
      {mode === 'draw' ? (
        <>
          <View style={[styles.panel, { backgroundColor: dark ? theme.blockBg : overlayWhite(brand, 0.9) }]}>
            <Text style={[styles.caption, { color: theme.fontColor }]}>{t(i18Key.DRAW_SIGNATURE_BELOW)}</Text>
            <SignaturePad
              ref={pad}
              label={t(i18Key.YOUR_SIGNATURE)}
              strokes={strokes}
              onStroke={signature.addStroke}
              onTouch={setIsTouched}
            />
          </View>
          <CustomButton
            label={t(i18Key.CLEAR)}
            disabled={!isDrawn}
            onPress={signature.clear}
            customStyle={[styles.clear, { borderColor: accent }, !isDrawn && styles.dimmed]}
            labelStyles={{ color: accent }}
          />
        </>
      ) : (
        <DropArea title={t(i18Key.UPLOAD_SIGNATURE)} text={t(i18Key.SIGNATURE_PHOTO)} picture={photo?.uri} onPress={signature.pick} />
      )}
    </StepPage>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  modes: { flexDirection: 'row', gap: Matrics.ms(12) },
  mode: { flex: 1, width: 'auto', borderWidth: 1, borderColor: COLORS.TRANSPARENT },
  modeLabel: { fontSize: fontSizes.fs13 },
  panel: { gap: Matrics.ms(12), padding: Matrics.ms(14), borderRadius: Matrics.ms(12) },
  caption: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  clear: { width: '40%', height: Matrics.ms(40), borderWidth: 1, backgroundColor: COLORS.TRANSPARENT },
  dimmed: { opacity: 0.4 },
});
