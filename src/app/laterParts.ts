/** What the start does without. A browser has it as one file: what two files share would be loaded at the start. */
import '@/platform/mouseAndKeys';

export { followStore } from '@/app/session/followStore';
export { DevOverlayButton } from '@/app/developer/DevOverlayButton';
export { screens } from '@/app/navigation/screens';
