/*
 * Draws the comments as threads of two levels and remembers which entry has its answer box open.
 * `flattenComments` gives the order, and `draw` serves comments and answers alike. A posted answer
 * passes through here, so that its box can be closed once it is kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import type { KCComment } from '../../../core/api/families/content';
import { COLORS, Matrics } from '../../../theme';
import { Comment } from './Comment';
import { flattenComments } from './comments';
import type { PostComment } from './KCLeaveComment';

type KCCommentsAndReplyProps = { data: readonly KCComment[]; onPost: (text: string, answered: Id) => ReturnType<PostComment> };

/** What readers say, each with the answers to it. One answer is written at a time. */
export function KCCommentsAndReply({ data, onPost }: KCCommentsAndReplyProps) {
  // One id for the whole list, so opening a box closes the one before it; undefined means none is
  // open.
  const [answered, setAnswered] = useState<Id>();

  const draw = (comment: KCComment, mention = '') => (
    <Comment
      key={comment.ID}
      comment={comment}
      mention={mention}
      isAnswered={comment.ID === answered}
      onReplyToggle={() => setAnswered(comment.ID === answered ? undefined : comment.ID)}
      onPost={async text => {
        const isKept = await onPost(text, comment.ID);
        // The client may have opened another box while this was being posted. If 7 was answered
        // and 9 is open by now, 9 stays open.
        if (isKept) setAnswered(open => (open === comment.ID ? undefined : open));
        return isKept;
      }}
    />
  );

  return flattenComments(data).map(({ comment, replies }) => (
    <View key={comment.ID} style={styles.thread}>
      {draw(comment)}
      {replies.length > 0 && (
        <View style={styles.replies}>
          <View style={styles.connection} />
          {replies.map(reply => draw(reply, reply.Name ? `@${reply.Name} ` : undefined))}
        </View>
      )}
    </View>
  ));
}

/**
 * Leaves room for the connecting line, which takes up 4 to 12 of these 18 units.
 */
const INDENT = Matrics.ms(18);
const styles = StyleSheet.create({
  thread: { gap: Matrics.ms(10) },
  replies: { gap: Matrics.ms(10), paddingLeft: INDENT },
  // From the comment down to the last answer.
  connection: {
    position: 'absolute',
    top: 0,
    bottom: Matrics.ms(14),
    left: Matrics.ms(4),
    width: Matrics.ms(8),
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: Matrics.ms(4),
    borderColor: COLORS.FAINT_GRAY,
  },
});
