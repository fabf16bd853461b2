import type { Id } from '../../../core/api/endpoint';
import type { KCComment } from '../../../core/api/families/content';

/** A comment that the client wrote since the item was loaded. */
export type OwnComment = KCComment & { isOnItsWay: boolean };

/** Only what the back end has: it knows nothing of the id that a new comment has here until the item is loaded anew. */
export const canBeAnswered = (comment: KCComment | OwnComment) => !('isOnItsWay' in comment);

/** Puts the client's own comments where they will stand: below what they answer, or at the end. */
export function withOwn(comments: readonly KCComment[], own: readonly OwnComment[], parent: Id | null = null): KCComment[] {
  if (!own.length) return [...comments];
  return [
    ...comments.map(comment => ({ ...comment, Replies: withOwn(comment.Replies ?? [], own, comment.ID) })),
    ...own.filter(({ ParentID }) => ParentID === parent),
  ];
}

const withReplies = (comment: KCComment): KCComment[] => [comment, ...(comment.Replies ?? []).flatMap(withReplies)];

/** How often it is said. */
export const timesSaid = (comments: readonly KCComment[], text: string) =>
  comments.flatMap(withReplies).filter(({ Content }) => Content === text).length;

/** The thread has two levels: a comment, and all that was answered to it or to an answer, each below what it answers. */
export const flattenComments = (comments: readonly KCComment[]) =>
  comments.map(comment => ({ comment, replies: (comment.Replies ?? []).flatMap(withReplies) }));
