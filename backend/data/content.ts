/*
 * Makes the reading matter of the sample back end: blogs, guides, videos and infographics with
 * their likes and comments. Only the texts are written by hand, in ITEMS; contentItems works out
 * the rest from each item's place in that list. Nothing is random, so IDs, authors and views are
 * the same at each call, while the times count back from the moment of the call. Moving or
 * inserting an item therefore changes the derived values of those after it.
 */
import type { KCComment, KCLike } from '../../src/core/api/families/content.ts';

/**
 * The helpers blog, guide, video and infographic repeat these IDs as plain numbers, so both places
 * must change together. The type is not always the singular of the name: guides have "article".
 */
export const contentTypes = [
  { ContentTypeID: 1, Name: 'Blogs', type: 'blog' },
  { ContentTypeID: 2, Name: 'Guides', type: 'article' },
  { ContentTypeID: 3, Name: 'Videos', type: 'video' },
  { ContentTypeID: 4, Name: 'Infographics', type: 'infographics' },
];

/**
 * A finished item, as contentItems gives it: the written part together with the derived one.
 */
export type Item = {
  /**
   * Counts down from 4100 in the order of ITEMS, so a newer item has the higher number.
   */
  ID: number;
  ContentTypeID: number;
  title: string;
  author: string;
  /**
   * Whole days before the call of contentItems. It is a plain number and does not grow while the
   * back end keeps running.
   */
  daysAgo: number;
  /** The picture's name; a video and an infographic have a file of the same name. */
  picture: string;
  tags: string[];
  /** Paragraphs. A blog may have tags of HTML in them. */
  text: string[];
  /**
   * Starts with none to three entries, the first ones of READERS.
   */
  likes: KCLike[];
  /**
   * Holds only the comments on the item itself; an answer to one stands in that comment's Replies.
   */
  comments: KCComment[];
  views: number;
};

/**
 * The part that is written by hand. Leaving out ID, author, daysAgo, likes, comments and views
 * keeps an entry of ITEMS from setting what contentItems derives.
 */
type Written = Pick<Item, 'ContentTypeID' | 'title' | 'picture' | 'tags' | 'text'>;
/**
 * Takes each argument after the tags as one paragraph, so a text of any length needs no array
 * around it.
 */
const blog = (title: string, picture: string, tags: string[], ...text: string[]): Written => ({
  ContentTypeID: 1,
  title,
  picture,
  tags,
  text,
});
/**
 * Takes the same arguments as blog and changes only the kind. ContentTypeID must come after the
 * spread, or the 1 that blog sets would win over the 2.
 */
const guide = (...parts: Parameters<typeof blog>): Written => ({ ...blog(...parts), ContentTypeID: 2 });
/**
 * The picture name does double duty here: "sip" stands for the still picture and for the video
 * file.
 */
const video = (...parts: Parameters<typeof blog>): Written => ({ ...blog(...parts), ContentTypeID: 3 });
/**
 * For an infographic the paragraphs are the points of the picture in words, such as the six
 * checks.
 */
const infographic = (...parts: Parameters<typeof blog>): Written => ({ ...blog(...parts), ContentTypeID: 4 });

/** The newest first. */
const ITEMS: Written[] = [
  blog(
    'Start small, start now',
    'sprout',
    ['SIP', 'Beginners'],
    'Five hundred rupees a month sounds like nothing. Over twenty years, at ten per cent a year, it grows to about 3.8 lakh, of which you paid in only 1.2 lakh.',
    'The first years seem to do nothing, and the last ones do most of the work. That is why the date on which you start matters more than the amount.',
    '<b>What it takes</b>',
    'A bank mandate, a fund that fits the goal, and a day. Choose one shortly after your salary arrives: what has left the account is not missed.',
    'Raise the instalment once a year, when your salary rises. Ten per cent more each year doubles the result after twenty years.',
    '<b>What it does not take</b>',
    'No watching of prices, no waiting for a better moment and no large sum. Those who waited for the right day in the last ten years are mostly still waiting.',
    'The market will fall in some of these years. It always has, and the instalments of those years bought the cheapest units.',
    'More on beginners’ questions: <a href="https://harbour.example.com/first-steps">First steps</a>.',
  ),
  blog(
    'What a falling exchange means for your SIP',
    'chart',
    ['SIP', 'Patience'],
    'When prices fall, the same instalment buys more units. Those units are there when prices recover.',
    'Stopping in a bad year keeps the expensive units and leaves out the cheap ones. Most people who do it come back too late.',
    'If a fall keeps you awake, the answer is a calmer mix of funds, not a pause.',
  ),
  blog(
    'An emergency fund before anything else',
    'umbrella',
    ['Safety'],
    'Put six months of expenses where you can reach them within a day: a savings account and a liquid fund will do.',
    'It earns little, and that is fine. Its job is to keep you from selling your long-term investments at a bad moment.',
    'Once it is full, send what you saved for it to your other goals.',
  ),
  blog(
    'One goal, one portfolio',
    'target',
    ['Goals'],
    'Money for a house in three years and money for a pension in twenty-five need different funds.',
    'Give each goal a name, an amount and a year. The year decides how much of it may be in shares.',
    'In the last three years before a goal, move the money step by step into calm funds.',
  ),
  blog(
    'Why we look at returns over five years',
    'calendar',
    ['Funds'],
    'The best fund of last year is rarely the best of the next one. One good year says more about the season than about the fund.',
    'Five years include some bad months. Look at how the fund fell as well as at how it rose.',
    'Then compare it with its category, never with a fund of another kind.',
  ),
  blog(
    'Talk about money at home',
    'family',
    ['Family'],
    'Two people should know where everything is: accounts, policies, funds and the name of the adviser.',
    'Check your nominees once a year. A missing nominee can cost a family months.',
    'Children learn from small decisions. Let them choose between spending and saving a part of their pocket money.',
  ),
  blog(
    'Gold has its place, and it is a small one',
    'coins',
    ['Gold'],
    'Gold often rises when shares fall, so a little of it makes a portfolio calmer.',
    'It pays no interest. Five to ten per cent of your investments are enough.',
    'Funds and government bonds hold gold for you without a locker or making charges.',
  ),
  blog(
    'The cost of waiting a year',
    'calendar',
    ['Beginners', 'Patience'],
    'Ten thousand rupees a month for twenty years become about 77 lakh at ten per cent. For nineteen years they become about 68 lakh.',
    'The missing year costs more than eight lakh, although only 1.2 lakh less was paid in. It is the last year that is lost, not the first one.',
  ),
  blog(
    'Five questions for your adviser',
    'family',
    ['Advice'],
    'What do I own, and why? What does it cost me? What happens in a bad year? When do we meet again? Who looks after us when you retire?',
    'Good answers are short. Write them down, and compare them with those of last year.',
  ),
  blog(
    'Debt first, or investments first?',
    'scales',
    ['Goals'],
    'A credit card at thirty-six per cent a year beats every fund there is. Pay it back first.',
    'A home loan at eight and a half is another matter: its interest is low, and the years work for what you invest meanwhile.',
  ),
  blog(
    'When a fund changes its manager',
    'chart',
    ['Funds'],
    'Nothing needs to happen on the first day. A good house has a process that outlives its people.',
    'Look again after a year: does the fund still hold what its name promises, and does it keep up with its category?',
  ),
  blog(
    'Health cover comes before wealth',
    'umbrella',
    ['Safety', 'Family'],
    'One week in a hospital can cost what a SIP has saved in three years.',
    'Cover the whole family, and do not count on the employer alone: that cover ends with the job.',
  ),
  guide(
    'Tax on mutual funds, in plain words',
    'receipt',
    ['Tax'],
    'You pay tax when you sell at a gain, not while the fund grows.',
    'How long you held the units decides the rate. For shares the line is at one year: after it the rate is lower, and a part of each year’s gains is free.',
    'Before a large redemption, look at the tentative summary in the app: it names the gains and the tax.',
  ),
  guide(
    'Direct or regular plan?',
    'scales',
    ['Funds'],
    'Both plans hold the same securities. The regular plan pays for advice out of the fund, so its value grows a little more slowly.',
    'If you choose and watch your funds yourself, the direct plan leaves more to you. If you value somebody who looks after it, the regular plan pays for that.',
  ),
  guide(
    'Reading a fund’s risk level',
    'umbrella',
    ['Safety', 'Funds'],
    'Every fund shows a needle between low and very high. It tells how much its price may move, not how good the fund is.',
    'Compare it with your own risk profile. A fund above your level is not forbidden, but it should be a small part.',
  ),
  video('How compounding works', 'compounding', ['Beginners'], 'Interest earns interest: what ten thousand rupees become in thirty years.'),
  video('A SIP in one minute', 'sip', ['SIP'], 'A fixed amount, a fixed day, and many prices that even out.'),
  infographic(
    'A SIP or a lump sum?',
    'sip-or-lump-sum',
    ['SIP'],
    'A SIP: for money that you earn month by month.',
    'A lump sum: for money that lies idle already.',
    'Both: when you are unsure, spread the sum over six months.',
  ),
  infographic(
    'Six checks before you invest',
    'six-checks',
    ['Beginners'],
    'Goal',
    'Year',
    'Emergency fund',
    'Risk level',
    'Costs',
    'Nominee',
  ),
];

/**
 * The index runs through this list by its remainder of three, so the list needs three names at
 * least; a fourth would not be used. The same names sign the replies to comments.
 */
const AUTHORS = ['Nandini Iyer', 'Farhan Qureshi', 'Latika Bose'];
/**
 * Names and IDs repeat those of the sample clients and must be kept in step with them. Comments
 * take only the name, likes take both.
 */
const READERS: [client: number, name: string][] = [
  [102, 'Rohan Kulkarni'],
  [201, 'Asha Rao'],
  [202, 'Ravi Menon'],
];
/**
 * Chosen by the same remainder as the reader, so a remark always comes from the same person: the
 * first one from 102.
 */
const REMARKS = [
  'This made it clear at last, thank you.',
  'Could you write about joint accounts next?',
  'I wish I had read this ten years ago.',
];

/**
 * Gives the time in UTC with a closing "Z", unlike localTime, whose times have no zone.
 */
export const timeAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/**
 * Each call builds new items with new lists of likes and comments, so what is added to them stays
 * out of the next call. The copy is shallow, though: tags and text are the very arrays of ITEMS,
 * and changing one in place would show up in later calls.
 */
export const contentItems = (): Item[] =>
  ITEMS.map((item, index) => {
    // The first item is 3 days old and each next one 9 days older, so the item at index 2 is 21
    // days old. Starting at 3 leaves room for what follows: the comment comes a day after the item
    // and the reply a day after that, which for the first item is still yesterday.
    const daysAgo = 3 + index * 9;
    const [, name] = READERS[index % 3];
    // Comments take even IDs and their replies the odd ones after them: index 4 gives 9008 and
    // 9009, so no two clash. A ParentID of null marks a comment that answers no other.
    const first: KCComment = {
      ID: 9000 + index * 2,
      Name: name,
      Content: REMARKS[index % 3],
      CreatedAt: timeAgo(daysAgo - 1),
      ParentID: null,
      Replies: [],
    };
    // Built for each item, but used only where the index is even and the item has a comment. The
    // author of the reply is also the author of the item, since both use the same remainder.
    const reply: KCComment = {
      ID: (first.ID as number) + 1,
      Name: AUTHORS[index % 3],
      Content: `@${name} Good to hear!`,
      CreatedAt: timeAgo(daysAgo - 2),
      ParentID: first.ID,
      Replies: [],
    };
    // Views lie between 40 and 229: index 3 gives 201, which leaves 11 after 190, so 51. Likes go
    // round in fours: none at index 0, all three readers at index 3, none again at 4. Every third
    // item, from index 2 on, has no comments. Of the others, those with an even index get the
    // reply: index 0 has both, index 1 only the comment.
    return {
      ...item,
      ID: 4100 - index,
      author: AUTHORS[index % 3],
      daysAgo,
      views: 40 + ((index * 67) % 190),
      likes: READERS.slice(0, index % 4).map(([ClientId, Name]) => ({ ClientId, Name, CreatedAt: timeAgo(daysAgo - 1) })),
      comments: index % 3 === 2 ? [] : [{ ...first, Replies: index % 2 ? [] : [reply] }],
    };
  });
