import type { KCContentItem } from '../../../core/api/families/content';
import { dispatch } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { loginUser } from '../../../session/selectors';
import type { KCNote } from '../../../state/blacklist/knowledgeCentre';
import { blacklist } from '../../../state/blacklist/slice';
import { Popup } from '../../../theme/Popup';

/** An item's likes and comments with what the client has added since it was loaded. Both only grow. */
export function withNote({ likes, commentCount }: KCContentItem, { like, commentCount: counted }: KCNote = {}) {
  const isKnown = !like || likes?.some(({ ClientId }) => ClientId === like.ClientId);
  return {
    likes: isKnown ? likes : [...(likes ?? []), like],
    commentCount: counted === undefined ? commentCount : Math.max(counted, commentCount ?? 0),
  };
}

/** What readers left at an item, and the client's own like: it shows at once, and is taken back when it fails. */
export function useMarks(item: KCContentItem) {
  const { ID } = item.content;
  const user = useSelector(loginUser);
  const marks = withNote(
    item,
    useSelector(({ Blacklist }) => Blacklist.KCNotes[ID]),
  );
  const isLiked = Boolean(marks.likes?.some(({ ClientId }) => ClientId === user?.UserId));

  async function like() {
    if (isLiked || !user) return;
    const { UserId: ClientId, SiteId: site_id, UserName } = user;
    const Name = user.Name ?? UserName;
    dispatch(blacklist.noteKCContent({ ID, like: { ClientId, Name, CreatedAt: new Date().toISOString() } }));
    const answer = await dispatch(blacklist.likeKCContent({ params: { site_id }, data: { ContentID: ID, ClientId } }));
    if (answer.ok) return;
    dispatch(blacklist.noteKCContent({ ID, like: undefined }));
    if (!answer.reason) Popup.error('Unable to like this');
  }

  return { ...marks, isLiked, like };
}
