import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { KCContentItem } from '../../../core/api/families/content';
import { viewFile } from '../../../core/platform/files';
import { COLORS } from '../../../theme';
import { Touchable } from '../../../theme/controls/Touchable';
import { Popup } from '../../../theme/Popup';
import { Banner } from '../cards/Banner';
import { pdfName } from './pdfName';

/** A picture, behind which the document lies. */
export function Infographic({ item: { content, mainMedia } }: { item: KCContentItem }) {
  const [opening, setOpening] = useState(false);
  const name = pdfName(content.Title, mainMedia?.Filename);

  async function downloadAndOpenFile() {
    setOpening(true);
    await viewFile(mediaAddress(mainMedia?.Filename)!, name!).catch(() => Popup.error('Failed to save the file.'));
    setOpening(false);
  }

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
