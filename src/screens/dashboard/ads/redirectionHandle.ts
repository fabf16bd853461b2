/*
 * Carries out the effect that `callToAction` finds for a slide: a page, an error popup, a link or
 * the caller's `onPressMFC`.
 */
import { navigate } from '../../../core/navigation/Navigation';
import { openIfPossible } from '../../../core/platform/links';
import { currentState } from '../../../core/store/current';
import type { AdsBannerItem } from '../../../core/utils/knowledgeCentre';
import { loginUser } from '../../../session/selectors';
import { Popup } from '../../../theme/Popup';
import { callToAction } from './callToAction';

/** Does what a slide calls for. */
export function redirectionHandle(slide: AdsBannerItem, onPressMFC?: () => void) {
  // Without a user both flags are absent, so whatever needs Discover is refused.
  const effect = callToAction(slide, loginUser(currentState()) ?? {});
  if (!effect) return;
  if ('name' in effect) navigate(effect.name, effect.params);
  else if ('refuse' in effect) Popup.error(effect.refuse);
  else if ('link' in effect) openIfPossible(effect.link);
  else onPressMFC?.();
}
