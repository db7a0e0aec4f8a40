import './dragStrips';
import './keepFocus';
import './scrollMiddle';
