/*
 * Builds the heading from the family list and the sign-in answer in the current store. Family view
 * takes precedence over the selected ids, and several ids give a count instead of names.
 */
import { i18Key, i18n } from '../../i18n';
import type { SignInAnswer } from '../../session/records';
import { currentState } from '../store/current';
import { rowsOf } from '../store/fields';
import { joined } from './texts';
import { withLabels } from './withLabels';

type MemberId = number | string;

/** Whose portfolio is on the screen: "Asha Rao Family", "2 Members selected" or "Asha Rao's Portfolio ". */
export function getPortfolioText(memberIds: readonly MemberId[], isFamily?: boolean, withPortfolioWord?: boolean) {
  const { Home, Auth } = currentState();
  const family = withLabels(rowsOf(Home.familyListData));
  // Ids are compared as texts, so '8' finds member 8; an unknown id gives an empty name.
  const nameOf = (id: MemberId | undefined) => family.find(member => String(member.ID) === String(id))?.label ?? '';

  if (isFamily) {
    if (family.length === 1) return family[0].label;
    // A larger family is named after the signed-in user, whatever is selected.
    return joined([nameOf((Auth.loginData as SignInAnswer | undefined)?.loginUser?.UserId), i18n.t(i18Key.FAMILY_TEXT)]);
  }
  if (memberIds.length > 1) return `${memberIds.length} Members selected`;
  return nameOf(memberIds[0]) + (withPortfolioWord ? `'s ${i18n.t(i18Key.PORTFOLIO)}` : '');
}
