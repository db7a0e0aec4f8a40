import './dragStrips';
import './keepFocus';
