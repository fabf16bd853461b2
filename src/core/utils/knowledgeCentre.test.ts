/*
 * Checks which banners get a place on the page and which route parameters an item opens with.
 */
import { expect, test } from 'vitest';
import { getRoutePramsForKCBlogByContentType, processBannerData } from './knowledgeCentre';

test('each place shows its first active banner', () => {
  const banner = (id: number, Type: string, Position?: string, isActive = true) => ({ id, Type, Position, isActive });
  const banners = [
    banner(1, 'Fixed', 'Top', false),
    banner(2, 'Fixed', 'Top'),
    banner(3, 'Fixed', 'Top'),
    banner(4, 'Fixed', 'Left'),
    banner(5, 'Popup', undefined, false),
    banner(6, 'Fixed', 'Bottom'),
  ];
  // Banner 1 is inactive, so 2 wins over 3 by order. "Left" is no known place, and empty places
  // are null rather than absent.
  expect(processBannerData(banners)).toEqual({ fixed: { Top: banners[1], Middle: null, Bottom: banners[5] }, popup: null });
});

// `toEqual` proves that an article gets no display flags, while `toMatchObject` lets the video
// carry more than those listed.
test('an article opens as a blog, a video as a video', () => {
  const item = { Title: 'Gold' };
  expect(getRoutePramsForKCBlogByContentType('article', { item })).toEqual({ item, contentType: 'blog' });
  expect(getRoutePramsForKCBlogByContentType('video', { item })).toMatchObject({
    item,
    contentType: 'video',
    headerTitle: 'Video',
    showVideo: true,
  });
});
