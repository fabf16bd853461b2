import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KCContentItem, KCType } from '../../../core/api/families/content';
import { navigate } from '../../../core/navigation/Navigation';
import { overlayWhite } from '../../../core/utils/colours';
import { getRoutePramsForKCBlogByContentType } from '../../../core/utils/knowledgeCentre';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Banner } from './Banner';
import { KCLikeShareComment } from './KCLikeShareComment';
import { KCNameAndDate } from './KCNameAndDate';
import { PlaySign } from './PlaySign';

type KCContentCardProps = { item: KCContentItem; contentType: KCType };

/** An item in a list. A text shows how it begins. */
export const KCContentCard = memo(function KCContentCard({ item, contentType }: KCContentCardProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const { content } = item;
  const route = getRoutePramsForKCBlogByContentType(contentType, { item });
  const open = (scrollToComment: boolean) => navigate('Blog', { ...route, scrollToComment });

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Touchable label={content.Title} onPress={() => open(false)} style={styles.face}>
        <Banner file={content.BannerImage}>{contentType === 'video' && <PlaySign />}</Banner>
        <Text numberOfLines={2} style={[styles.title, { color: dark ? overlayWhite(brand, 0.8) : brand }]}>
          {content.Title}
        </Text>
        <KCNameAndDate content={content} />
        {route.contentType === 'blog' && item.plain_text_content && (
          <View>
            <Text numberOfLines={2} style={[styles.preview, { color: theme.fontColor }]}>
              {item.plain_text_content}
            </Text>
            <Text style={[styles.more, { color: theme.fontColor }]}>{t(i18Key.READ_MORE)}</Text>
          </View>
        )}
      </Touchable>
      <KCLikeShareComment item={item} contentType={route.contentType} onCommentPress={() => open(true)} />
    </SoftShadow>
  );
});

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(10), padding: Matrics.ms(10) },
  face: { gap: Matrics.ms(8) },
  title: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs16 },
  preview: { fontSize: fontSizes.fs12, lineHeight: Matrics.ms(18) },
  more: { fontFamily: GoogleSans.SemiBold, fontSize: fontSizes.fs12, lineHeight: Matrics.ms(18) },
});
