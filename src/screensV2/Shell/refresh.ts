import { call, succeeded } from '@/core/server';
import { memberInit } from '@/core/session/api';
import { sessionNumber } from '@/core/session/endSession';
import { dispatch, getState, setMember, setMembershipSettings, setNavbar } from '@/core/store';

/** Takes over what has changed in the member's menu, record and upgrade settings. A failure changes nothing. */
export async function refreshMenu() {
  const session = sessionNumber();
  const reply = await call(memberInit, undefined);
  if (!succeeded(reply) || session !== sessionNumber()) return;
  const held = getState();
  const { membership_upgrade_popup_settings: upgrade, menus, member } = reply;
  if (upgrade && differ(upgrade, held.upgradeMembershipSetting)) dispatch(setMembershipSettings(upgrade));
  if (menus && differ(menus, held.navbar)) dispatch(setNavbar(menus));
  if (member && differ(member, held.member)) dispatch(setMember(member));
}

/** An unchanged value must not draw anything anew. */
const differ = (one: unknown, other: unknown) => JSON.stringify(one) !== JSON.stringify(other);
