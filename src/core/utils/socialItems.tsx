/*
 * Builds the two fixed lists behind the reaction and share choices. Both helpers pair an image
 * with a ready `Emoji` element, created once when the module loads and shared by whoever reads the
 * lists.
 */
import { Emoji } from '../../theme/controls/Emoji';
import { IMAGES } from '../../theme/images';
import { SOCIAL_SHARE_TYPES, type SocialNetwork } from './socialShare';

const reaction = (id: number, icon: typeof IMAGES.EMOJI_THUMB, title: string) => ({ id, emoji: <Emoji icon={icon} />, icon, title });

/**
 * Ids count up from 0 in list order, so each equals its index; keep both in step when adding or
 * moving a reaction.
 */
export const ReactionItems = [
  reaction(0, IMAGES.EMOJI_THUMB, 'like'),
  reaction(1, IMAGES.EMOJI_CLAP, 'clap'),
  reaction(2, IMAGES.EMOJI_CARE, 'care'),
  reaction(3, IMAGES.EMOJI_HEART, 'love'),
  reaction(4, IMAGES.EMOJI_IDEA, 'innovative'),
  reaction(5, IMAGES.EMOJI_SMILEY, 'laugh'),
];

/**
 * The logo goes into the element and the round image into `icon`. `type` is the key by which
 * `socialShare` finds the network's page.
 */
const target = (id: number, type: SocialNetwork, logo: typeof IMAGES.FACEBOOK_LOGO, icon: typeof IMAGES.FACEBOOK_ROUND) => ({
  id,
  emoji: <Emoji icon={logo} />,
  icon,
  title: type,
  type,
});

/** The networks to which an item can be shared, in the order of the share pop-up. */
export const SocialShareItems = [
  target(0, SOCIAL_SHARE_TYPES.FACEBOOK, IMAGES.FACEBOOK_LOGO, IMAGES.FACEBOOK_ROUND),
  target(1, SOCIAL_SHARE_TYPES.LINKEDIN, IMAGES.LINKEDIN_LOGO, IMAGES.LINKEDIN_ROUND),
  target(2, SOCIAL_SHARE_TYPES.TWITTER, IMAGES.TWITTER_LOGO, IMAGES.TWITTER_ROUND),
  target(3, SOCIAL_SHARE_TYPES.WHATSAPP, IMAGES.WHATSAPP_LOGO, IMAGES.WHATSAPP_ROUND),
  target(4, SOCIAL_SHARE_TYPES.INSTAGRAM, IMAGES.INSTAGRAM_LOGO, IMAGES.INSTAGRAM_ROUND),
];
