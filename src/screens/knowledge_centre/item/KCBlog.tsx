/*
 * Puts an item's page together from the route's flags: banner, title, video or infographic, tags,
 * text, and the comments with a box for a new one. The page counts as waiting until `useItem` has
 * finished loading and `BlogBody` has reported its text. Only then does it scroll to the comments,
 * if the route asks for that. Jumps within the text also end here, because the page scrolls and
 * the text does not.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { KCContentItem, KCType } from '../../../core/api/families/content';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Banner } from '../cards/Banner';
import { KCLikeShareComment } from '../cards/KCLikeShareComment';
import { KCNameAndDate } from '../cards/KCNameAndDate';
import { ShareTargets } from '../cards/ShareTargets';
import { BlogBody } from './BlogBody';
import { Infographic } from './Infographic';
import { ItemVideo } from './ItemVideo';
import { KCCommentsAndReply } from './KCCommentsAndReply';
import { KCLeaveComment } from './KCLeaveComment';
import { KCTags } from './KCTags';
import { useItem } from './useItem';

/** The flags say what is shown of the item; `getRoutePramsForKCBlogByContentType` sets them. */
export type KCBlogRouteParams = {
  item: KCContentItem;
  /**
   * Taken as 'blog' when left out, and handed on to `KCLikeShareComment`.
   */
  contentType?: KCType;
  headerTitle?: string;
  /**
   * A flag left out counts as false. So an item with no flags shows its banner and text, but no
   * share targets, infographic or video.
   */
  showSocialMediaShareOptions?: boolean;
  hideBannerImage?: boolean;
  showInfographic?: boolean;
  /**
   * Also means that the page does not wait for a text to be laid out.
   */
  hideBlogContent?: boolean;
  showVideo?: boolean;
  scrollToComment?: boolean;
};

/** One item in full, with what readers say about it. */
export function KCBlog({ route }: { route: { params: KCBlogRouteParams } }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { item, contentType = 'blog', headerTitle, scrollToComment, ...show } = route.params;
  // `post` takes the text and the id of the comment it answers; null stands for a comment on the
  // item itself.
  const { comments, commentsCount, trouble, loading, post } = useItem(item);
  // Starts as true when the text is hidden: no `BlogBody` is drawn then, so no `onLoad` would come
  // to end the waiting.
  const [isLaidOut, setLaidOut] = useState(show.hideBlogContent ?? false);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // Measured to turn a distance within the text into one within the page: a text that begins at
  // 420 and a jump of 300 scroll to 720. `collapsable={false}` below keeps Android from dropping
  // this view, which would leave nothing to measure.
  const text = useRef<ComponentRef<typeof View>>(null);
  const waiting = loading || !isLaidOut;
  const { content } = item;

  // Depends on `waiting` alone, so new comments do not move the page under the reader.
  useEffect(() => {
    if (waiting || !scrollToComment) return;
    const timer = setTimeout(() => page.current?.scrollToEnd(), SETTLING);
    // Drops a pending scroll when the page is left within that time.
    return () => clearTimeout(timer);
  }, [waiting]);

  /** To a place in the text, so far below its beginning. */
  const jump = (distance: number) => text.current?.measure((_x, y) => page.current?.scrollTo({ y: y + distance }));

  return (
    <RootView loading={waiting}>
      <DefaultHeader label={headerTitle ?? t(i18Key.BLOG)} handleBack={() => pop()} />
      <FormScroll ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {show.showSocialMediaShareOptions && (
          <View style={styles.share}>
            <ShareTargets item={item} />
          </View>
        )}
        {!show.hideBannerImage && <Banner file={content.BannerImage} />}
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {content.Title}
        </Text>
        {show.showVideo && <ItemVideo item={item} />}
        {show.showInfographic && <Infographic item={item} />}
        <KCNameAndDate content={content} fontSize={typography.fontSizes.fs13} />
        <KCTags data={item.tags} />
        {!show.hideBlogContent && (
          <View ref={text} collapsable={false}>
            <BlogBody html={content.ContentHtml ?? ''} onLoad={() => setLaidOut(true)} onJump={jump} />
          </View>
        )}
        <KCLikeShareComment
          item={item}
          contentType={contentType}
          commentsCount={commentsCount}
          onCommentPress={() => page.current?.scrollToEnd()}
        />
        {trouble && <Text style={{ color: theme.fontColor }}>{trouble}</Text>}
        <KCCommentsAndReply data={comments} onPost={post} />
        <KCLeaveComment onPost={text => post(text, null)} />
      </FormScroll>
    </RootView>
  );
}

/** Milliseconds after which the page has its full height. */
const SETTLING = 500;
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(14), padding: Matrics.ms(14), paddingBottom: Matrics.ms(40) },
  share: { flexDirection: 'row', justifyContent: 'center', gap: Matrics.ms(16) },
  title: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs20 },
});
