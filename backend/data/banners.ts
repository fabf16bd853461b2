import type { AdsBannerItem, AdsBannerRecord } from '../../src/core/utils/knowledgeCentre.ts';

const slide = (name: string, CtaCode: string, value?: unknown): AdsBannerItem => ({
  BannerName: `banner-${name}.png`,
  BannerType: 'IMAGE',
  Thumbnail: null,
  CtaCode,
  CtaSubValue: typeof value === 'object' ? JSON.stringify(value) : String(value ?? ''),
});
const video: AdsBannerItem = { BannerName: 'sip.mp4', BannerType: 'VIDEO', Thumbnail: 'sip.png' };

type Size = AdsBannerRecord['Size'];
const banner = (Type: string, Position: string, Size: Size, ...banner_content: AdsBannerItem[]): AdsBannerRecord => ({
  isActive: true,
  Type,
  Position,
  Size,
  banner_content,
});

/** The distributor's banners. They call to everything that a banner can call to. */
const fixed = [
  banner('Fixed', 'Top', 'Medium', slide('funds', 'MFS'), video, slide('import', 'MFC')),
  banner('Fixed', 'Middle', 'Small', slide('risk', 'RP'), slide('reports', 'R')),
  banner(
    'Fixed',
    'Bottom',
    'Medium',
    slide('deposit', 'SFD'),
    slide('themes', 'MFT'),
    slide('fund', 'MFSP', { ID: 1041 }),
    slide('gold', 'MFTP', { ID: 4, Name: 'Gold Funds', Logo: null }),
    slide('visit', 'L', 'https://harbour.example.com/visit-us'),
  ),
];
const popup = banner('Popup', 'Middle', 'Medium', slide('welcome', 'MFS'));

/** The pop-up would greet everybody at each sign-in; here it greets one, and the others come to work. */
export const banners = (userId?: string) => (userId === 'ravi@example.com' ? [...fixed, popup] : fixed);
