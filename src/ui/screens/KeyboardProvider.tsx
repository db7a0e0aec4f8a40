/** Tells the pieces that move with the keyboard where it is, frame by frame. A browser moves its page by itself. */
export { KeyboardProvider } from 'react-native-keyboard-controller';
