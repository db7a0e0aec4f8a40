import { setStringAsync } from 'expo-clipboard';

/** Whether the text is there to be pasted. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
