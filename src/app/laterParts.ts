/** What the start does without. A browser has it as one file: what two files share would be loaded at the start. */
import '@/platform/mouseAndKeys';

export { ChangeFollower } from '@/app/session/ChangeFollower';
export { TabFollower } from '@/app/session/TabFollower';
export { DevOverlayButton } from '@/app/developer/DevOverlayButton';
export { screens } from '@/app/navigation/screens';
