import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { call, succeeded } from '@/core/server';
import { colors } from '@/core/theme';

import { showEntries } from '../api';
import type { DashboardReply } from '../records';

type Props = {
  look: DashboardReply;
  onChange: (isAllowed: boolean) => void;
  /** Called when the server may think otherwise than the box says. */
  onUnclear: () => unknown;
};

/** After a mission the member decides whether others may read what was written in it. */
export function EntryPermission({ look, onChange, onUnclear }: Props) {
  const { mission, permission_to_view_content: isAllowed = false } = look;
  const { show_permission_checkbox: isAsked, permission_checkbox_content: label } =
    mission.content_settings ?? {};
  if (look.mission_status !== 'completed' || !isAsked || !label) return null;
  const grantPermission = async () => {
    onChange(!isAllowed);
    const reply = await call(showEntries, {
      mission_id: mission._id,
      permission_to_view_content: !isAllowed,
    });
    if (succeeded(reply)) return;
    onChange(isAllowed);
    await onUnclear();
  };
  return (
    <MyCheckbox
      label={label}
      labelColor={colors.silver}
      value={isAllowed}
      noSpace
      onPress={grantPermission}
    />
  );
}
