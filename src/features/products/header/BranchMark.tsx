import FontAwesome from '@expo/vector-icons/FontAwesome';

import type { Branch } from '@/store/shop/shopRecord';
import { colors, rem } from '@/ui/theme/theme';

/** Whether a branch sells: it is closed, open, or still being looked at. */
export function BranchMark({ branch }: { branch: Branch }) {
  const size = rem(1);
  if (branch.is_banned || branch.is_archive) {
    return <FontAwesome name="times" size={size} color={colors.error} />;
  }
  return branch.is_moderated ? (
    <FontAwesome name="check" size={size} color={colors.greenText} />
  ) : (
    <FontAwesome name="refresh" size={size} color={colors.quietText} />
  );
}
