/*
 * Shows an item's banner as a button that fetches the PDF behind it and opens it on the device.
 * `pdfName` decides both what the file is called and whether the button works, and while a run is
 * on, a veil with a spinner covers the picture.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { KCContentItem } from '../../../core/api/families/content';
import { viewFile } from '../../../core/platform/files';
import { useOneRun } from '../../../core/store/useOneRun';
import { COLORS } from '../../../theme';
import { Touchable } from '../../../theme/controls/Touchable';
import { Popup } from '../../../theme/Popup';
import { Banner } from '../cards/Banner';
import { pdfName } from './pdfName';

/** A picture, behind which the document lies. */
export function Infographic({ item: { content, mainMedia } }: { item: KCContentItem }) {
  const { run, isRunning: opening } = useOneRun();
  // Undefined unless the file is a PDF, which disables the button. Title "Rates: 2024/25" with
  // file "a.pdf?v=1" gives "Rates 2024 25.pdf".
  const name = pdfName(content.Title, mainMedia?.Filename);

  // The `!` on `name` rests on the button being disabled without one.
  const downloadAndOpenFile = () =>
    void run(() => viewFile(mediaAddress(mainMedia?.Filename)!, name!)).catch(() => Popup.error('Failed to save the file.'));

  return (
    <Touchable label={`Open ${content.Title}`} disabled={!name || opening} onPress={downloadAndOpenFile}>
      <Banner file={content.BannerImage}>
        {opening && (
          <View style={styles.veil}>
            <ActivityIndicator size="large" color={COLORS.WHITE} />
          </View>
        )}
      </Banner>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.OVERLAY_DARK_40 },
});
