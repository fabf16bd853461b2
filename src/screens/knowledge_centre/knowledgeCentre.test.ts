import { expect, test } from 'vitest';
import type { KCComment, KCContentItem, KCLike } from '../../core/api/families/content';
import { withNote } from './cards/useMarks';
import { dateText } from './dateText';
import { flattenComments, withOwn } from './item/comments';
import { pdfName } from './item/pdfName';

test.each([
  ['05-03-2024', 'Mar 05, 2024'],
  ['2024-03-05T18:00:00', 'Mar 05, 2024'],
  ['yesterday', ''],
  [undefined, ''],
])('the day %s reads "%s"', (date, text) => expect(dateText(date)).toBe(text));

test.each([
  ['SIP / lump sum?', 'sip.PDF?v=2#1', 'SIP lump sum.pdf'],
  ['../../notes', 'a.pdf', '.. .. notes.pdf'],
  ['', 'a.pdf', 'Infographic.pdf'],
  ['Goals', 'goals.png', undefined],
  ['Goals', null, undefined],
])('the document of "%s" in %s is kept as %s', (title, file, name) => expect(pdfName(title, file)).toBe(name));

const comment = (ID: number, ...Replies: KCComment[]): KCComment => ({ ID, Name: `N${ID}`, Content: '', CreatedAt: '', Replies });
const outline = (comments: readonly KCComment[]) =>
  flattenComments(comments).map(({ comment: { ID }, replies }) => [ID, replies.map(reply => reply.ID)]);

test('answers of any depth stand below what they answer, the own ones too', () => {
  const comments = [comment(1, comment(2, comment(3)), comment(4)), comment(5)];
  const own = (ID: string, ParentID: number | null) => ({ ...comment(0), ID, ParentID, isOnItsWay: true });
  expect(outline(comments)).toEqual([
    [1, [2, 3, 4]],
    [5, []],
  ]);
  expect(outline(withOwn(comments, [own('a', 3), own('b', null), own('c', 5)]))).toEqual([
    [1, [2, 3, 'a', 4]],
    [5, ['c']],
    ['b', []],
  ]);
});

const like = (ClientId: number): KCLike => ({ ClientId, Name: `N${ClientId}` });
const item = (likes?: KCLike[], commentCount?: number) => ({ content: { ID: 1, Title: '' }, likes, commentCount }) as KCContentItem;

test.each([
  ['nothing new', item([like(1)], 4), undefined, [1], 4],
  ['a like that the list does not have yet', item([like(1)]), { like: like(2) }, [1, 2], undefined],
  ['a like that a newer list has', item([like(2), like(1)]), { like: like(2) }, [2, 1], undefined],
  ['the first like', item(), { like: like(2) }, [2], undefined],
  ['a comment more', item([], 4), { commentCount: 5 }, [], 5],
  ['others commented since', item([], 7), { commentCount: 5 }, [], 7],
])('%s', (_, listed, note, clients, commentCount) => {
  const marks = withNote(listed, note);
  expect([marks.likes?.map(({ ClientId }) => ClientId), marks.commentCount]).toEqual([clients, commentCount]);
});
