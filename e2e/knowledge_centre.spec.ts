/*
 * Reads, searches, likes and comments in the knowledge centre, and puts difficult articles before
 * the page. Each test begins on the centre's first page, signed in, where beforeEach leaves it.
 * Likes and comments show before the back end has agreed, so delayed failures are used to see them
 * appear first and be taken back after. Articles are replaced in backEnd.data before they are
 * opened, and are read inside the frame that shows them.
 */
import type { Page } from '@playwright/test';
import { expect, pull, test } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true });

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await button(page, 'Knowledge Center').click();
  await expect(page.getByRole('heading', { name: 'Blogs' })).toBeVisible();
});

/**
 * The wheel turns what lies under the pointer, so the pointer goes over the list first. The
 * distance is far beyond the end of what has loaded.
 */
const scrollDown = async (page: Page) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 20_000);
};

test('a category is read to its end, searched and sorted', async ({ page, backEnd }) => {
  await button(page, 'VIEW ALL, Blogs').click();
  await expect(page.getByRole('tab', { name: 'Blogs' })).toHaveAttribute('aria-selected', 'true');
  const oldest = button(page, 'Health cover comes before wealth');
  // One scroll reaches the end of what is there so far, and more may come after it. It is repeated
  // until the oldest article shows.
  await expect(async () => {
    await scrollDown(page);
    await expect(oldest).toBeVisible({ timeout: 500 });
  }).toPass();

  await button(page, 'Search').click();
  const search = page.getByPlaceholder('Search...');
  await search.fill('year');
  await expect(button(page, 'Start small, start now')).toBeVisible();
  // Emptied in place, so that the back end goes on writing to the same array. What is noted from
  // here on belongs to the steps below.
  backEnd.requests.length = 0;
  await search.fill(''); // what was found stays, and nothing else joins it
  await scrollDown(page);
  await search.fill('gold');
  await expect(button(page, 'Gold has its place, and it is a small one')).toBeVisible();
  await expect(button(page, 'Start small, start now')).toHaveCount(0);
  // One request in all: neither the empty search nor the scroll during it has asked for anything.
  expect(backEnd.requests.map(({ path }) => path)).toEqual(['cms-client/content-search']);
  await search.fill('zebra');
  await expect(text(page, 'No data Found!')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Start small, start now')).toBeVisible();

  await button(page, 'Sort by').click();
  await page.getByRole('radio', { name: 'Most Viewed' }).click();
  await button(page, 'Done').click();
  // The filter makes a new array, so sorting it leaves the back end's own order as it was.
  const [most] = backEnd.data.content.filter(({ ContentTypeID }) => ContentTypeID === 1).sort((a, b) => b.views - a.views);
  await expect(page.getByRole('button').filter({ hasText: 'Read more', visible: true }).first()).toHaveAccessibleName(most.title);
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await expect(button(page, 'Knowledge Center')).toBeVisible();
});

test('a like and a comment show at once and stay; those that fail are taken back', async ({ page, backEnd }) => {
  await page.getByRole('tab', { name: 'Blogs' }).click();
  // The half second is there for the like to be seen before its failure takes it back.
  backEnd.next({ path: 'cms/like', status: 500, after: 500 });
  await button(page, 'Like').first().click();
  await expect(button(page, '1 likes').first()).toBeVisible();
  await expect(text(page, 'Unable to like this')).toBeVisible();
  await expect(button(page, '0 likes').first()).toBeVisible();

  // Counts may come as texts.
  await page.route('**/cms/content/*', async route => {
    const answer = await route.fetch();
    // A failure goes through as it is, and so the one that is set further down reaches the page.
    if (!answer.ok()) return route.fulfill({ response: answer });
    const item = await answer.json();
    // With two comments the page gets "2". A new one must make it 3, where joining texts would
    // make "21".
    await route.fulfill({ json: { ...item, comments: { ...item.comments, commentCount: String(item.comments.commentCount) } } });
  });
  await button(page, 'Start small, start now').click();
  await button(page, 'Like').click();
  await expect(button(page, 'Liked')).toBeVisible();
  await button(page, '1 likes').click();
  await expect(text(page, 'Asha Rao')).toBeVisible();
  await button(page, 'Back').click();

  const box = page.getByLabel('Leave a Comment');
  backEnd.next({ path: 'cms/comment', status: 503, after: 500 });
  await box.fill('  Well said ');
  await button(page, 'Submit').click();
  await expect(text(page, 'Well said')).toBeVisible();
  // The box is emptied when the comment is sent, and gets the words back, without the outer
  // spaces, when it fails. The order of the two checks matters.
  await expect(box).toHaveValue('');
  await expect(box).toHaveValue('Well said'); // back in the box
  // Where the item can't be loaded anew, what the client has just written has no id that an answer could name.
  backEnd.next({ path: 'cms/content/', status: 500 });
  // What came back in the box is sent as it stands, and succeeds this time.
  await button(page, 'Submit').click();
  await expect(button(page, '3 comments')).toBeVisible();
  await expect(text(page, 'Something went wrong please try again after sometime')).toBeVisible();
  // The two comments from before can be answered; the new one can't as long as its id is unknown.
  await expect(button(page, 'Reply')).toHaveCount(2);
  // The same words once more are another comment, which is not there because the first one is.
  backEnd.next({ path: 'cms/comment', status: 500 });
  await box.fill('Well said');
  await button(page, 'Submit').click();
  await expect(text(page, 'Unable to post comment')).toBeVisible();
  await expect(box).toHaveValue('Well said');
  await box.fill('');

  // The second "Reply" belongs to an answer under the first comment, so this becomes an answer to
  // an answer.
  await button(page, 'Reply').nth(1).click();
  // There are two boxes now, and the one for the reply comes first.
  await expect(box.first()).toHaveValue('@Nandini Iyer ');
  await box.first().fill('@Nandini Iyer Thank you');
  backEnd.next({ path: 'cms/comment', isLost: true }); // it is there all the same
  await button(page, 'Submit').first().click();
  // The reply's box has closed, so the reply counts as sent although its answer was lost.
  await expect(box).toHaveCount(1);
  const comments = backEnd.data.content[0].comments;
  // The failed tries have left nothing behind, and no comment is there twice.
  expect(comments.map(({ Content }) => Content)).toEqual(['This made it clear at last, thank you.', 'Well said']);
  expect(comments[0].Replies![0].Replies).toMatchObject([{ Content: '@Nandini Iyer Thank you' }]);

  await button(page, 'Back').click();
  // Two from the start, one comment and one reply. The list knows them without being loaded anew.
  await expect(button(page, '4 comments')).toBeVisible();
  await expect(button(page, 'Liked').first()).toBeVisible();
  // Now the list is loaded anew, and the like comes from the back end.
  await pull(page, 200);
  await expect(button(page, '1 likes').first()).toBeVisible();
});

test('a text may be anything: nothing in it runs, and its links open outside', async ({ page, context, backEnd }) => {
  const item = backEnd.data.content[0];
  // Whatever runs would change the title to 1, 2 or 3, which is compared at the end.
  item.text = [
    '<img src="/no.png" onerror="top.document.title = 1"><script>top.document.title = 2</script>one<br>two',
    '<a href="javascript:top.document.title = 3">bad</a> <a href="mailto:help@x.example">write</a> <a href="/out" target="_top">good</a>',
    '<p style="color: black">ink</p>',
  ];
  const title = await page.title();
  await button(page, 'Start small, start now').click();
  const body = page.frameLocator('iframe');
  await expect(body.getByText('one two')).toBeVisible();
  await body.getByText('bad').click();
  const opened = context.waitForEvent('page');
  await body.getByText('good').click();
  // The link asks for the top window, yet the app stays where it is and a page of its own opens.
  expect((await opened).url()).toMatch(/\/out$/);
  expect(await page.title()).toBe(title);
  // The app and the good link's page; pressing the bad one has opened nothing.
  expect(context.pages()).toHaveLength(2);
});

test('an article is there at once and whole, whatever its editors wrote', async ({ page, context, backEnd }) => {
  // As the picture is never answered, the frame never finishes loading, and a page that waited for
  // that would stay empty.
  await page.route('**/slow.png', () => {}); // it never comes
  const [item] = backEnd.data.content;
  const body = page.frameLocator('iframe');
  for (const [words, html] of [
    ['Below a slow picture', '<img src="/slow.png"><p>Below a slow picture</p>'],
    [
      'As high as the screen',
      '<style>.tall { min-height: 50vh }</style><p class="tall" style="min-height: 100vh">As high as the screen</p>',
    ],
    ['Behind a stray end', '<p>Before</p></div></section><p>Behind a stray end</p>'],
    [
      'Below a head of its own',
      '<html><head><meta http-equiv="refresh" content="0;url=/away"></head><body><p>Below a head of its own</p></body></html>',
    ],
  ]) {
    item.text = [html];
    await button(page, item.title).click();
    await expect(body.getByText(words)).toBeVisible();
    // An ordinary click fails where something else lies on top, such as markup that has broken out
    // of the article.
    await button(page, /^Like/).click(); // nothing lies over the page
    await expect(button(page, /^\d+ likes/)).toBeVisible();
    // A part as high as its frame, in a frame as high as its content, could make both grow without
    // end. The limit shows that they settle.
    expect((await page.locator('iframe').boundingBox())!.height).toBeLessThan(900);
    await button(page, 'Back').click();
  }

  // Thirty lines push the last one off the screen, so that the link inside the article has
  // somewhere to go.
  item.text = [
    '<a href="#end">To the end</a><iframe src="//www.youtube.com/embed/abc"></iframe>',
    ...Array(30).fill('A line'),
    '<b id="end">The last line</b>',
  ];
  await button(page, item.title).click();
  // The embedded film has become a link, and its address without a protocol has got https.
  await expect(body.getByRole('link', { name: 'Video' })).toHaveAttribute('href', /^https:.*abc$/);
  await body.getByText('To the end').click();
  await expect(body.getByText('The last line')).toBeInViewport();
  // A link within the article scrolls to its place and opens no page, unlike those that lead out.
  expect(context.pages()).toHaveLength(1);
});

test('a video plays, and an infographic opens its document', async ({ page, context }) => {
  await page.getByRole('tab', { name: 'Videos' }).click();
  await button(page, 'A SIP in one minute').click();
  await button(page, 'Play video').click();
  const film = page.locator('video[controls]');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0.5);
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Infographics' }).click();
  await button(page, 'Six checks before you invest').click();
  // Listens before the press, as the document may open at once.
  const opened = context.waitForEvent('page');
  await button(page, 'Open Six checks before you invest').click();
  await opened;
});
