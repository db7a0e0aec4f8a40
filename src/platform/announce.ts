import { AccessibilityInfo } from 'react-native';

/** Has a screen reader speak, wherever the user is. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
