import { useState } from 'react';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { KCContentItem } from '../../../core/api/families/content';
import { Matrics } from '../../../theme';
import { CustomVideoCard } from '../../../theme/video/CustomVideoCard';

const WIDTH = Matrics.screenWidth - 2 * Matrics.ms(14);

/** Starts when the client wants it. */
export function ItemVideo({ item }: { item: KCContentItem }) {
  const [playing, setPlaying] = useState(false);
  return (
    <CustomVideoCard
      uri={mediaAddress(item.mainMedia?.Filename)}
      thumbnailURL={mediaAddress(item.content.BannerImage)}
      contentWidth={WIDTH}
      contentHeight={(WIDTH * 9) / 16}
      isPlaying={playing}
      onPlayToggle={() => setPlaying(!playing)}
      onEnd={() => setPlaying(false)}
    />
  );
}
